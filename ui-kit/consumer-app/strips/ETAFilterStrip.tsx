import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { FImage } from '../../images/FImage';
import { Color } from '../../theme/color';
import { entriesOf, shadowObj, tID } from '../../utils';
import { activeFilterIcon, inActiveFilterIcon } from './filterIcons';
import { QuickLink, type QuickLinkProps } from './QuickLink';

export interface QuickLinkItem {
  key: string;
  placeholder: string;
  /** The guest's choice in words. It is empty if nothing is chosen. */
  value?: string;
}

interface ETAFilterStripProps extends Pick<QuickLinkProps, 'onFilterTagPress' | 'clearTagFilter'> {
  quickLinks: QuickLinkItem[];
  onPressFilterIcon: PressHandler;
  isFilterApplied?: boolean;
}

/**
 * The chips leave this width free for the filter button, in addition to the padding of the strip.
 */
const buttonRoom = 60;

/** The filters that guests use most, and the button that opens all of them. */
export function ETAFilterStrip({
  quickLinks,
  onPressFilterIcon,
  isFilterApplied,
  ...callbacks
}: ETAFilterStripProps) {
  const chips = useRef<ScrollView>(null);
  const isLastChosen = !!entriesOf(quickLinks).at(-1)?.value;

  return (
    <View testID={tID('container-filterStrip')} style={styles.strip}>
      <ScrollView
        ref={chips}
        horizontal
        // A chip gets longer when its filter is chosen. If the last filter is chosen, scroll to the
        // end, so that the cross on its chip is visible.
        onContentSizeChange={() => isLastChosen && chips.current?.scrollToEnd({ animated: false })}
        showsHorizontalScrollIndicator={false}
        style={styles.view}
        contentContainerStyle={styles.chips}
      >
        {entriesOf(quickLinks).map(({ key, ...link }) => (
          <QuickLink key={key} filterKey={key} {...link} {...callbacks} />
        ))}
      </ScrollView>
      <LinearGradient
        colors={[Color.WHITE_02, Color.WHITE]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.fade}
      />
      <FTouchableOpacity
        testID={tID('button-filterIcon')}
        accessibilityRole="button"
        accessibilityLabel={isFilterApplied ? 'Filters, some applied' : 'Filters'}
        activeOpacity={0.7}
        onPress={onPressFilterIcon}
        style={styles.button}
      >
        <FImage
          source={isFilterApplied ? activeFilterIcon : inActiveFilterIcon}
          style={styles.picture}
          testID={tID('icon-filter')}
        />
      </FTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    ...shadowObj,
    // Keeps the shadow and the button in front of the results. Otherwise the results could cover
    // them, because they are rendered later.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    paddingLeft: 0,
    backgroundColor: Color.WHITE,
  },
  // The scroll view ends before the filter button, so that no chip is behind the button.
  view: { flex: 1, marginVertical: -4, marginRight: buttonRoom },
  // The padding leaves room for the browser's focus ring. Otherwise the scroll view would cut the
  // ring off.
  chips: { paddingVertical: 4, paddingRight: 16 },
  fade: {
    position: 'absolute',
    top: 12,
    right: 12 + buttonRoom,
    bottom: 12,
    width: 16,
    pointerEvents: 'none',
  },
  button: { position: 'absolute', right: 0, bottom: 0, borderRadius: 35 },
  // The lower end of the picture is only a shadow, and extends below the strip. The button itself
  // ends with the strip, because presses outside its parent could be lost.
  picture: { width: 70, height: 70, marginBottom: -6 },
});
