/*
 * Draws the swipeable pages and their tab bar on top of `TabView`, which is controlled: it gets
 * the current index and reports changes through `onIndexChange`. The chosen tab is kept as a key,
 * and the index is worked out from `tabs` on each render. Pages other than the shown one are
 * wrapped as covered.
 */
import { FText } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabBar, type TabDescriptor, TabView } from 'react-native-tab-view';
import { prefersReducedMotion } from '#/lib/prefersReducedMotion';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { clipped } from './clipped';
import { Coverable } from './Coverable';
import { type TabPagesProps } from './TabPages';

type Tab = TabPagesProps['tabs'][number];

export default function TabPagesView({
  tabs,
  startingKey,
  renderPage,
  placeholder,
  onChange,
  scrolls,
  isDark,
  isAnimated,
}: TabPagesProps) {
  // `startingKey` counts only on the first render; a later change of that prop does not move the
  // guest to another tab.
  const [chosen, setChosen] = useState(startingKey);
  // `findIndex` gives -1 for a missing or undefined key, which becomes 0, the first tab. With tabs
  // a, b, c and the key b, the index is 1; if a is then removed, it becomes 0 and b stays shown.
  const index = Math.max(
    tabs.findIndex(({ key }) => key === chosen),
    0,
  );
  const shown = tabs[index]?.key;

  function change(next: number) {
    const key = tabs[next]?.key;
    // An index outside `tabs` changes nothing and is not reported to the parent.
    if (key === undefined) return;
    setChosen(key);
    onChange?.(key);
  }

  const look = isDark ? dark : light;
  return (
    <TabView
      lazy
      style={clipped}
      animationEnabled={!prefersReducedMotion() && isAnimated}
      navigationState={{ index, routes: tabs }}
      onIndexChange={change}
      renderScene={({ route }) => (
        <Coverable isCovered={route.key !== shown}>{renderPage(route.key)}</Coverable>
      )}
      renderLazyPlaceholder={() => placeholder}
      // The bar divides this width among the tabs until it has measured its own width.
      initialLayout={{ width: DP.match_width }}
      commonOptions={look.tab}
      renderTabBar={(props) => (
        <TabBar
          {...props}
          scrollEnabled={scrolls}
          activeColor={look.active}
          inactiveColor={look.inactive}
          style={[styles.bar, { backgroundColor: look.background }]}
          contentContainerStyle={scrolls && styles.strip}
          tabStyle={scrolls && styles.narrowTab}
          indicatorStyle={{ backgroundColor: look.active }}
        />
      )}
    />
  );
}

/**
 * The colour comes from the tab bar, so one label serves both active and inactive titles. `styles`
 * is declared further down, which works because it is read only when a title renders.
 */
const labelled = (weight: number): TabDescriptor<Tab> => ({
  label: ({ labelText, color }) => (
    <FText weight={weight} style={[styles.label, { color }]}>
      {labelText}
    </FText>
  ),
});

const light = {
  background: Color.WHITE,
  active: Color.DARK,
  inactive: Color.GREY_7C,
  tab: labelled(500),
};
const dark = {
  background: Color.DARK_SLATE_BLUE,
  active: Color.WHITE,
  inactive: Color.WHITE_07,
  tab: labelled(700),
};

const styles = StyleSheet.create({
  bar: { elevation: 0, shadowOpacity: 0 },
  strip: { paddingHorizontal: DP._6 },
  narrowTab: { width: 'auto', minHeight: DP._40, paddingVertical: 0 },
  label: { fontSize: DP._14 },
});
