import { FText } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabBar, type TabDescriptor, TabView } from 'react-native-tab-view';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { type TabPagesProps } from './TabPages';

type Tab = TabPagesProps['tabs'][number];

export default function TabPagesView({ tabs, startingKey, renderPage, scrolls }: TabPagesProps) {
  const [current, setCurrent] = useState(startingKey);
  const index = Math.max(
    tabs.findIndex(({ key }) => key === current),
    0,
  );
  return (
    <TabView
      navigationState={{ index, routes: tabs }}
      onIndexChange={(next) => setCurrent(tabs[next]?.key)}
      renderScene={({ route }) => renderPage(route.key)}
      // The bar shares out a width that it may learn too late.
      initialLayout={{ width: DP.match_width }}
      commonOptions={labelled}
      renderTabBar={(props) => (
        <TabBar
          {...props}
          scrollEnabled={scrolls}
          activeColor={Color.DARK}
          inactiveColor={Color.GREY_7C}
          style={styles.bar}
          contentContainerStyle={scrolls && styles.strip}
          tabStyle={[styles.tab, scrolls && styles.narrowTab]}
          indicatorStyle={styles.indicator}
        />
      )}
    />
  );
}

const labelled: TabDescriptor<Tab> = {
  label: ({ labelText, color }) => (
    <FText weight={500} style={[styles.label, { color }]}>
      {labelText}
    </FText>
  ),
};

const styles = StyleSheet.create({
  bar: { elevation: 0, shadowOpacity: 0, backgroundColor: Color.WHITE },
  tab: { minHeight: DP._40, paddingVertical: 0 },
  strip: { paddingHorizontal: DP._6 },
  narrowTab: { width: 'auto' },
  label: { fontSize: DP._14 },
  indicator: { backgroundColor: Color.DARK },
});
