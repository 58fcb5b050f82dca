import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DiscoverChipPressed } from '#/core/analytics';
import { Color, DP } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { type LinkGroup } from '../types';

/** Links to more stories, grouped by subject. */
export const StoryLinks = ({ details }: { details: LinkGroup[] }) => (
  <View style={styles.groups}>
    {details.map(({ title, data }, group) => (
      <View key={group}>
        <FText type="bold" weight={400} role="heading" style={styles.title}>
          {title}
        </FText>
        <View style={styles.chips}>
          {data.map(({ name, url }, index) => (
            <FTouchableOpacity
              key={index}
              accessibilityRole="button"
              onPress={() => open(name, url)}
              style={styles.chip}
            >
              <FText style={styles.name}>{name}</FText>
            </FTouchableOpacity>
          ))}
        </View>
      </View>
    ))}
  </View>
);

function open(name: string, url: string) {
  DiscoverChipPressed({ label: name });
  NavigationService.navigate(SCREENS.WEB_VIEW, { url, title: name });
}

const styles = StyleSheet.create({
  // The title needs this space above it. Otherwise it would look like the name of another author.
  groups: { marginTop: DP._16, marginRight: DP._8, marginLeft: DP._18 },
  title: { fontSize: DP._14, color: Color.BLACK_DARK },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: DP._10,
    marginTop: DP._17,
    marginBottom: DP._11,
  },
  chip: {
    marginBottom: DP._6,
    paddingVertical: DP._8,
    paddingHorizontal: DP._12,
    borderRadius: DP._16,
    backgroundColor: Color.ALICE_BLUE,
  },
  name: { fontSize: DP._12, color: Color.DODGER_BLUE },
});
