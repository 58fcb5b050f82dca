/*
 * Shows recent searches as a row of cards that scrolls sideways below a heading. Entries without a
 * usable place title are dropped. Each card gets the callback itself and calls it with its own
 * title and city. An empty list still draws the heading.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Strings } from '../../strings/consumer';
import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { RecentSearchItem, type RecentSearchEntry } from './RecentSearchItem';
import { SectionHeading } from './SectionHeading';

interface RecentSearchProps {
  recentSearches: RecentSearchEntry[];
  /** Called with the title of the place and, if the entry has one, its city. */
  fnPressRecentItem: (cardSearchTitle: string, city?: string) => void;
  /**
   * The default text applies only if this is undefined. An empty string leaves the heading without
   * text.
   */
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function RecentSearch({
  recentSearches,
  fnPressRecentItem,
  title = Strings.recent_searches,
  containerStyle,
}: RecentSearchProps) {
  // The title is the one part a card needs, because a press reports it. Dates, guests and city may
  // be missing, since the card joins only the parts it has.
  const searches = entriesOf(recentSearches).filter((search) => wordsOf(search.cardSearchTitle));
  return (
    <View style={[styles.widget, containerStyle]}>
      <SectionHeading title={title} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.searches}
      >
        {searches.map((search, index) => (
          <RecentSearchItem
            key={index}
            data={search}
            fnPressRecentItem={fnPressRecentItem}
            index={index}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { paddingVertical: 10, backgroundColor: Color.WHITE },
  strip: { marginTop: 16 },
  searches: { gap: 16, paddingHorizontal: 16 },
});
