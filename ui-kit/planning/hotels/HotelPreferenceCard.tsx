/*
 * Shows a hotel with a button for setting a preference, in one of two layouts.
 * `HotelPreferenceCard` builds the button once and hands it to the layout that `offline` selects:
 * a plain one with the address and a map link, or a rich one with pictures, ratings and meals.
 * Both layouts share the small components for the cost and its note, and all of them read their
 * values from the same `item`. Nothing here keeps state, so each press goes straight to a handler
 * of the caller.
 */
import { type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardRole } from '../../corporate/cardRole';
import { CardText } from '../../corporate/CardText';
import { Check } from '../../icons/actions';
import { RenderHotelImage } from '../../images/RenderHotelImage';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';
import { entriesOf } from '../../utils/records';
import { pictureStyle } from '../parts/hotelPicture';
import { PreferenceButton } from '../parts/PreferenceButton';
import { Stars } from '../parts/Stars';
import { type HotelOption } from '../types';
import { colleaguesRating } from './colleaguesRating';
import { ratingsArray } from './ratingsArray';

/**
 * The path must stay a literal string, because React Native collects images from `require` calls
 * when it bundles the app.
 */
const placeholder = require('../../assets/images/hotel-image-placeholder.svg');

/**
 * The props that both layouts take. The card's own props leave out `button`, because the card
 * creates it.
 */
interface FormProps {
  item: HotelOption;
  onCardPress?: PressHandler;
  /** The button that sets the traveller's preference. */
  button: ReactNode;
}

interface HotelPreferenceCardProps extends Omit<FormProps, 'button'> {
  /** True for a hotel that has an address, but no pictures or ratings. */
  offline?: boolean;
  onTapToSetPreferences?: PressHandler;
  /**
   * Receives `googleMapUrl` as it stands in the data, so it may be called without an address. Only
   * the plain layout has the link that calls it.
   */
  onViewMapPress?: (address: HotelOption['googleMapUrl']) => void;
}

export function HotelPreferenceCard({
  offline,
  onTapToSetPreferences,
  onViewMapPress,
  ...form
}: HotelPreferenceCardProps) {
  // The separator is part of the button, so both layouts get the same line and spacing above it.
  const button = (
    <>
      <Separator style={styles.line} />
      <PreferenceButton option={form.item} onPress={onTapToSetPreferences} />
    </>
  );
  return (
    <View style={styles.card}>
      {offline ? (
        <NonRichHotelView {...form} button={button} onViewMapPress={onViewMapPress} />
      ) : (
        <RichHotelView {...form} button={button} />
      )}
    </View>
  );
}

/**
 * The whole layout is one touchable, with the map link and the preference button inside it. The
 * cost stands beside the address and the price note beside the map link, which is why they are two
 * components.
 */
function NonRichHotelView({
  item,
  onCardPress,
  button,
  onViewMapPress,
}: FormProps & Pick<HotelPreferenceCardProps, 'onViewMapPress'>) {
  return (
    <FTouchableOpacity {...cardRole(true)} onPress={onCardPress} style={styles.plain}>
      <View style={styles.stars}>
        <Stars count={item.starRating} />
        <CardText color={Color.DARK_SLATE_BLUE}>{starsText(item)}</CardText>
      </View>
      <CardText type="medium" size={14} color={Color.DARK_BLUE_GREY_TWO} style={styles.plainName}>
        {item.hotelName}
      </CardText>
      <View style={styles.ends}>
        <CardText
          size={10}
          color={Color.GREYISH_PURPLE}
          numberOfLines={2}
          style={styles.takesTheRest}
        >
          {item.hotelAddress}
        </CardText>
        <Cost item={item} />
      </View>
      <View style={styles.ends}>
        <FTouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          onPress={() => onViewMapPress?.(item.googleMapUrl)}
        >
          <CardText size={10} color={Color.DODGER_BLUE}>
            {Strings.viewOnMap}
          </CardText>
        </FTouchableOpacity>
        <PriceNote item={item} />
      </View>
      {button}
    </FTouchableOpacity>
  );
}

/**
 * The pictures and the text are siblings, not parent and child: only the lower part is the
 * touchable card, and the list above it scrolls sideways. Here the class of the hotel is one star
 * icon followed by a text, whereas the plain layout draws as many stars as `starRating` says.
 */
function RichHotelView({ item, onCardPress, button }: FormProps) {
  const { hotelName } = item;
  // Without lost entries, so the picture labels count only what is shown, as in "picture 1 of 2".
  // The length also decides the size of the pictures and whether the tag needs its own room. The
  // keys contain the index because the same picture may occur twice.
  const hotelImages = entriesOf(item.hotelImages);
  const rating = colleaguesRating(item);
  return (
    <>
      <View style={styles.pictures}>
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={hotelImages}
          keyExtractor={(picture, index) => `${picture} ${index}`}
          renderItem={({ item: picture, index }) => (
            <RenderHotelImage
              item={picture}
              placeHolderImage={placeholder}
              style={pictureStyle(hotelImages.length)}
              label={`${hotelName ?? ''}, picture ${index + 1} of ${hotelImages.length}`}
              // A press on a picture does not reach the card around the list, so each picture calls
              // `onCardPress` itself.
              onPress={onCardPress as () => void}
            />
          )}
        />
        {item.preferenceText ? (
          <View style={[styles.tag, hotelImages.length === 0 && styles.tagAlone]}>
            <CardText type="bold" size={10} color={Color.WARM_BLUE}>
              {item.preferenceText}
            </CardText>
          </View>
        ) : null}
      </View>
      <FTouchableOpacity {...cardRole(true)} onPress={onCardPress} style={styles.rich}>
        <View style={styles.stars}>
          <Stars count={1} color={Color.MANGO} />
          <CardText color={Color.MANGO}>{starsText(item)}</CardText>
        </View>
        <CardText type="bold" size={14} color={Color.DARK_BLUE_GREY_TWO} style={styles.richName}>
          {hotelName}
        </CardText>
        <CardText size={11} color={Color.CHARCOAL_GREY_TWO}>
          {item.hotelAddress}
        </CardText>
        <Ratings item={item} />
        {rating ? <CardText color={Color.CHARCOAL_GREY_TWO}>{rating}</CardText> : null}
        <View style={[styles.ends, styles.amount]}>
          <View style={styles.takesTheRest}>
            {item.mealTypeText ? (
              <View style={styles.meal}>
                <Check width={16} height={16} stroke={Color.DARK_SEA_FOAM} />
                <CardText type="medium" color={Color.DARK_SEA_FOAM} style={styles.takesTheRest}>
                  {item.mealTypeText}
                </CardText>
              </View>
            ) : null}
            <CardText size={10} color={Color.BATTLESHIP_GREY_TWO}>
              {item.cancellationText}
            </CardText>
          </View>
          <View>
            <Cost item={item} />
            <PriceNote item={item} />
          </View>
        </View>
        {button}
      </FTouchableOpacity>
    </>
  );
}

/**
 * Draws the score as a row of small bars, each filled to the width from `ratingsArray`, with the
 * number of reviews after them. The outer view is rendered even without a score, so its minimum
 * height of 16 keeps the spacing of the card the same.
 */
function Ratings({ item: { ratingScore, reviewsCount } }: { item: HotelOption }) {
  // The score may be a text: "4.2" becomes 4.2. A missing score becomes NaN and null becomes 0,
  // and both fail the check below, as does a score above 5. Exactly 5 passes.
  const rating = Number(ratingScore);
  return (
    <View style={styles.ratings}>
      {rating > 0 && rating <= 5 ? (
        <>
          {ratingsArray(rating).map((width, index) => (
            <View key={index} style={styles.bar}>
              <View style={[styles.filled, { width: width as `${number}%` }]} />
            </View>
          ))}
          <CardText color={Color.CHARCOAL_GREY_TWO} style={styles.reviews}>
            {reviewsCount}
          </CardText>
        </>
      ) : null}
    </View>
  );
}

/**
 * The loose comparison catches null and undefined but lets 0 through, so a hotel with 0 stars
 * still gets a text.
 */
const starsText = ({ starRating }: HotelOption) =>
  starRating == null ? null : Strings.starHotel(starRating);

const Cost = ({ item }: { item: HotelOption }) =>
  item.cost ? (
    <CardText type="bold" size={20} color={Color.CHARCOAL_GREY_TWO} style={styles.atEnd}>
      {item.cost}
    </CardText>
  ) : null;

/**
 * Repeats the condition of `Cost`, so the note never stands without a price. If `gstIncluded` is
 * missing, it counts as false and the note reads "price/night (Ex GST)".
 */
const PriceNote = ({ item }: { item: HotelOption }) =>
  item.cost ? (
    <CardText color={Color.BATTLESHIP_GREY_TWO} style={styles.atEnd}>
      {`price/night${item.gstIncluded ? '' : ' (Ex GST)'}`}
    </CardText>
  ) : null;

/**
 * `bar` appends "66" to the colour as its alpha value, 102 of 255 or 40 percent, so
 * `DARK_SEA_FOAM` has to be a hex colour of six digits. `takesTheRest` sets `minWidth` to 0 so
 * that a long text wraps instead of pushing the cost out of its row. `pictures` rounds its own top
 * corners, because `card` does not clip its content. The tag ignores touches, so a press on it
 * reaches the picture underneath.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 4, backgroundColor: Color.WHITE, ...shadowObj },
  plain: { padding: 16 },
  stars: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
  plainName: { marginBottom: 8 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  takesTheRest: { flex: 1, minWidth: 0 },
  atEnd: { textAlign: 'right' },
  pictures: { borderTopLeftRadius: 4, borderTopRightRadius: 4, overflow: 'hidden' },
  tag: {
    position: 'absolute',
    top: 8,
    left: 8,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: Color.WHITE,
    pointerEvents: 'none',
  },
  // The tag normally lies on the pictures. Without pictures it needs room of its own, otherwise it
  // would be cut off.
  tagAlone: { position: 'relative', alignSelf: 'flex-start', marginBottom: 8 },
  rich: { paddingTop: 12, paddingHorizontal: 8, paddingBottom: 16 },
  richName: { marginBottom: 4 },
  ratings: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 16, marginTop: 12 },
  bar: {
    width: 20,
    height: 6,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: `${Color.DARK_SEA_FOAM}66`,
  },
  filled: { height: '100%', backgroundColor: Color.DARK_SEA_FOAM },
  reviews: { marginLeft: 4 },
  amount: { alignItems: 'flex-end', marginTop: 8 },
  meal: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  line: { marginTop: 12, marginBottom: 16, backgroundColor: Color.LIGHT_PERIWINKLE },
});
