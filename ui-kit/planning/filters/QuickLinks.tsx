/*
 * Renders a compact strip with a horizontally scrolling row of chips and a fixed button for the
 * full filter. It holds no state: selection and the applied mark come from the props, and presses
 * go to the callbacks.
 */
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { Chip } from '../../corporate/Chip';
import { Filter } from '../../icons/actions';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';

interface QuickLinkItem {
  /**
   * Serves as the React key of the chip, so it must be unique within the list.
   */
  key: string;
  value: string;
  icon?: ReactNode;
  /**
   * Null and undefined count as not selected.
   */
  selected?: boolean | null;
}

interface QuickLinksProps {
  /**
   * Without entries the scrolling row is left out, and only the filter button remains.
   */
  quickLinks?: QuickLinkItem[] | null;
  /**
   * Receives the pressed item unchanged. The chip does not look different until the parent passes
   * a list with a new `selected` value.
   */
  onQuickLinkSelect?(item: QuickLinkItem): void;
  /**
   * Shows a small dot on the filter button. It does not depend on which chips are selected.
   */
  isFilterApplied?: boolean;
  onFilterPress?: PressHandler;
}

/** The most useful ways to sort and filter a list, and the button that opens all of them. */
export const QuickLinks = ({
  quickLinks,
  onQuickLinkSelect,
  isFilterApplied,
  onFilterPress,
}: QuickLinksProps) => (
  <View style={styles.strip}>
    {entriesOf(quickLinks).length > 0 ? (
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={styles.links}
        contentContainerStyle={styles.chips}
      >
        {entriesOf(quickLinks).map((item) => (
          <Chip
            key={item.key}
            outlined
            selected={Boolean(item.selected)}
            label={item.value}
            color={Color.GREY_PURPLE}
            onPress={() => onQuickLinkSelect?.(item)}
          >
            {item.icon}
          </Chip>
        ))}
      </ScrollView>
    ) : null}
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={Strings.filters}
      onPress={onFilterPress}
      style={styles.button}
    >
      <Filter stroke={Color.WHITE} />
      {isFilterApplied ? <View style={styles.mark} /> : null}
    </FTouchableOpacity>
  </View>
);

/**
 * The strip is as wide as its content, up to the full width of its parent. Beyond that, `links`
 * shrinks and scrolls, so the button stays visible. The button's radius of 11 is the strip's
 * radius of 12 less its border of 1, which makes the corners fit. `mark` is positioned absolutely
 * and so does not move the icon.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    maxWidth: '100%',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Color.LIGHT_PERIWINKLE,
    backgroundColor: Color.WHITE,
  },
  links: { flexShrink: 1, flexGrow: 0 },
  chips: { gap: 8, padding: 8 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 14,
    borderRadius: 11,
    backgroundColor: Color.TWILIGHT_BLUE,
  },
  mark: {
    position: 'absolute',
    top: 9,
    right: 9,
    width: 8,
    height: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Color.WHITE,
    backgroundColor: Color.PASTEL_RED,
  },
});
