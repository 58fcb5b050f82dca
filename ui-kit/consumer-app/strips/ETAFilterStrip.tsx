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
  /** The choice in words; empty for none. */
  value?: string;
}

interface ETAFilterStripProps extends Pick<QuickLinkProps, 'onFilterTagPress' | 'clearTagFilter'> {
  quickLinks: QuickLinkItem[];
  onPressFilterIcon: PressHandler;
  isFilterApplied?: boolean;
}

/** The strip's own space at its end comes on top. */
const buttonRoom = 60;

/** The filters that guests use most, and the button to all others. */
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
        // A choice makes its chip longer, and pushes the cross out of view.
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
    // Its shadow and the button reach over the results, whichever of them stands first.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    paddingLeft: 0,
    backgroundColor: Color.WHITE,
  },
  // The chips end, or fade out, before they touch the button.
  view: { flex: 1, marginVertical: -4, marginRight: buttonRoom },
  // Browsers draw a ring around what has the focus, and the strip would cut it off.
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
  // The shadow at its foot ends below the strip, where there may be no screen left to press.
  picture: { width: 70, height: 70, marginBottom: -6 },
});
