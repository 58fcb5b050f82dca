/*
 * Shows bookings as tiles in a strip that scrolls sideways, below a heading with a link to all
 * bookings. Entries without a booking id are removed first, and the choices about the layout
 * depend on the number that remains. Presses on the tiles and on the link go to the same callback,
 * and the `type` in its argument tells the caller which press it was.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  BookingOnHomeCBTypes,
  type BookingCtaCallbackProps,
  type BookingProps,
} from '../../enums/published';
import { Strings } from '../../strings/consumer';
import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { RenderBookingsTile } from './RenderBookingsTile';
import { SectionHeading, SectionLink } from './SectionHeading';

interface BookingOnHomeProps {
  booking?: BookingProps;
  /** Called for every press in this section. */
  _bookingCtaCallback: (press: BookingCtaCallbackProps) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The guest's next hotel bookings. Renders nothing if there are none. */
export function BookingOnHome({
  booking,
  _bookingCtaCallback,
  containerStyle,
}: BookingOnHomeProps) {
  // The filter must run before the count. Of two entries, one without an id, a single tile
  // remains, and it is then laid out as the only one.
  const data = entriesOf(booking?.data).filter(({ bookingId }) => wordsOf(bookingId));
  // The check of `booking` also tells the compiler that it is defined when the title is read
  // below.
  if (!booking || data.length === 0) return null;

  const title = wordsOf(booking.title) || Strings.your_trips;
  // A single booking gets no link to the full list and no extra space at the end of the strip. The
  // tile receives the flag too.
  const isAlone = data.length === 1;
  // The link belongs to no single booking, so the action names the bookings tab as its target
  // instead.
  const seeAll = () =>
    _bookingCtaCallback({
      type: BookingOnHomeCBTypes.SEE_ALL_BOOKING,
      data: { action: { name: 'BookingsTab', endpoint: 'BookingsTab' } },
    });

  return (
    <View style={[styles.section, containerStyle]}>
      <SectionHeading title={title} testID="label-your-bookings">
        {isAlone ? null : (
          <SectionLink
            text={Strings.see_all}
            section={title}
            name="see-all"
            fontSize={12}
            arrowSize={12}
            hitSlop={{ top: 16, right: 10, bottom: 16 }}
            onPress={seeAll}
            style={styles.link}
          />
        )}
      </SectionHeading>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={[styles.tiles, !isAlone && styles.severalTiles]}
      >
        {data.map((item, index) => (
          <RenderBookingsTile
            key={index}
            item={item}
            isAlone={isAlone}
            callback={_bookingCtaCallback}
            index={index}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '100%', backgroundColor: Color.WHITE },
  link: { flexGrow: 1, justifyContent: 'flex-end' },
  tiles: { paddingTop: 10, paddingHorizontal: 10 },
  severalTiles: { paddingRight: 30 },
});
