/*
 * Shows the nearby places from the store in tabs, one for each category, with the distance beside
 * each name. Category names become tab keys, and `renderPage` gets such a key back and looks up
 * the category it came from. The top line is the hotel's name or, if `onOpen` is given, a link
 * that calls it. Everything below that line sits in `Coverable`, which is told through `isLowered`
 * when the panel is down.
 */
import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TabPages } from '#/core/components';
import { Coverable } from '#/core/components/Coverable';
import { Color, DP, Strings } from '#/core/constants';
import { selectNearByPlaces, selectPropertyName } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';

const texts = Strings.HOTEL_MAP_SCREEN;

/** "PlacesToVisit" becomes "Places To Visit". */
const titleOf = (category: string) => category.replace(/([a-z])([A-Z])/g, '$1 $2');
/**
 * "Places To Visit" becomes "PLACES_TO_VISIT", but "PlacesToVisit" becomes "PLACESTOVISIT". The
 * result cannot be turned back into the name, so `renderPage` compares the keys of all categories.
 * Names must differ in more than case, or two tabs would share a key and both show the places of
 * the first.
 */
const keyOf = (category: string) => category.toUpperCase().replace(/\s/g, '_');

/**
 * The panel does not remember whether it is lowered. The parent has to change `isLowered` itself
 * after `onOpen` is called.
 */
interface PlacesPanelProps {
  /** True while only the top of the panel is visible. */
  isLowered: boolean;
  /** Called when the guest wants to see the whole panel again. */
  onOpen?: () => void;
}

/** Places near the hotel, by category. */
export function PlacesPanel({ isLowered, onOpen }: PlacesPanelProps) {
  const propertyName = useAppSelector(selectPropertyName);
  // Without places in the store there are no categories, so the list of tabs is empty while the
  // heading and the note still appear.
  const places = useAppSelector(selectNearByPlaces) ?? {};
  // The tabs follow the order of the keys in the stored object.
  const categories = Object.keys(places);
  return (
    <View style={styles.panel}>
      {onOpen ? (
        <FTouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onOpen}>
          <FText style={[styles.name, styles.link]}>{texts.PLACES_OF_INTEREST}</FText>
        </FTouchableOpacity>
      ) : (
        <FText numberOfLines={1} style={styles.name}>
          {propertyName}
        </FText>
      )}
      <Coverable isCovered={isLowered}>
        <FText role="heading" weight={700} style={styles.heading}>
          {texts.INTEREST_NEAR_BY}
        </FText>
        <FText style={[styles.noteText, styles.note]}>
          <FText weight={700} style={styles.noteText}>{`${texts.NOTE}: `}</FText>
          {texts.DRIVING_DISTANCE_VARY}
        </FText>
        <View style={styles.tabs}>
          <TabPages
            scrolls
            tabs={categories.map((category) => ({
              key: keyOf(category),
              title: titleOf(category),
            }))}
            renderPage={(key) => (
              <ScrollView tabIndex={0} contentContainerStyle={styles.places}>
                {places[categories.find((category) => keyOf(category) === key) ?? '']?.map(
                  ({ name, distance }, index) => (
                    <View key={index} style={styles.place}>
                      <FText style={styles.placeName}>{name}</FText>
                      <FText style={styles.distance}>{distance}</FText>
                    </View>
                  ),
                )}
              </ScrollView>
            )}
          />
        </View>
      </Coverable>
    </View>
  );
}

/**
 * The top padding, the line with the name and the margin of the heading decide together what is
 * visible while the panel is lowered, so they should change together with
 * `HIDDEN_BOTTOM_SHEET_HEIGHT`. `placeName` may shrink, so a long name wraps and does not push the
 * distance out of the row.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    paddingTop: DP._16,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: DP._16,
    borderTopRightRadius: DP._16,
    borderColor: Color.GREY_E1,
    backgroundColor: Color.WHITE,
  },
  name: { marginHorizontal: DP._16, fontSize: DP._12, color: Color.GREY_7C },
  link: { color: Color.LINK },
  heading: {
    // Enough space to hide the heading while the panel is lowered.
    marginTop: DP._24,
    marginHorizontal: DP._16,
    fontSize: DP._16,
    color: Color.DARK_BLUE_GREY,
  },
  note: { marginTop: DP._4, marginHorizontal: DP._16 },
  noteText: { fontSize: DP._11, color: Color.DARK_RED },
  tabs: { flex: 1, marginTop: DP._4 },
  places: { padding: DP._16, gap: DP._14 },
  place: { flexDirection: 'row', justifyContent: 'space-between', gap: DP._16 },
  placeName: { flexShrink: 1, color: Color.GREY_55 },
  distance: { textAlign: 'right' },
});
