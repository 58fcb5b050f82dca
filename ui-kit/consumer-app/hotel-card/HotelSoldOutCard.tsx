/*
 * Shows a sold-out hotel: its pictures and rating, name, locality and two red lines about the
 * missed stay. The caller supplies the gallery as a function, and this component runs it inside
 * PictureArea, so the pictures are built as on a normal card. The flag soldOutInterjected selects
 * the two red lines as a pair, and one press handler covers all the text.
 */
import { type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';
import { cardBox } from './cardBox';
import { PictureArea } from './PictureArea';
import { type ShownHotel } from './readHotel';

interface HotelSoldOutCardProps extends Pick<ShownHotel, 'rating' | 'soldOutInterjected'> {
  renderImageGallery: () => ReactElement;
  hotelName: string;
  locality?: string;
  formattedCheckinDate?: string;
  onPressed?: PressHandler;
  containerStyle?: StyleProp<ViewStyle>;
}

export function HotelSoldOutCard({
  renderImageGallery,
  hotelName,
  locality,
  soldOutInterjected,
  formattedCheckinDate,
  rating,
  onPressed,
  containerStyle,
}: HotelSoldOutCardProps) {
  // The date moves between the lines. With the flag, "15 May" gives "You missed it for 15 May."
  // and a second line without a date; with false or undefined, the date stands in the second line,
  // "All rooms sold out for 15 May."
  const [missed, remark] = soldOutInterjected
    ? [`You missed it for ${formattedCheckinDate}.`, 'Check other Tarvilo below.']
    : ['Oops! You missed it.', `All rooms sold out for ${formattedCheckinDate}.`];

  return (
    <View testID={tID('container-soldOutCard')} style={[cardBox, containerStyle]}>
      <PictureArea rating={rating}>{renderImageGallery()}</PictureArea>
      <FTouchableOpacity
        testID={tID('button-soldOutCard')}
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={onPressed}
        style={styles.details}
      >
        <FText style={styles.name}>{hotelName}</FText>
        {locality ? (
          <View testID={tID('container-address')} style={styles.address}>
            <FText numberOfLines={1} testID={tID('label-address')} style={styles.locality}>
              {locality}
            </FText>
          </View>
        ) : null}
        <View style={styles.divider} />
        <FText
          type="medium"
          testID={tID('label-missedItText')}
          style={[styles.note, styles.missed]}
        >
          {missed}
        </FText>
        <FText type="medium" testID={tID('label-soldOutText')} style={[styles.note, styles.remark]}>
          {remark}
        </FText>
      </FTouchableOpacity>
    </View>
  );
}

/**
 * The style "note" holds what both red lines share, and "missed" and "remark" add only their
 * sizes. The paddingTop of 20 keeps the name clear of the rating badge, which reaches 10 into this
 * area.
 */
const styles = StyleSheet.create({
  details: { paddingTop: 20, paddingBottom: 18, paddingHorizontal: 16 },
  name: { marginBottom: 4, fontSize: 14, lineHeight: 16, color: Color.DARK_BLUE_GREY_TWO },
  address: { marginBottom: 4 },
  locality: { fontSize: 12, lineHeight: 15, color: Color.DARK_BLUE_GREY_TWO },
  divider: { height: 1, marginBottom: 16, backgroundColor: Color.GREY_70_13_OPACITY },
  note: { textAlign: 'right', color: Color.PASTEL_RED },
  missed: { fontSize: 14, lineHeight: 16 },
  remark: { fontSize: 12, lineHeight: 14 },
});
