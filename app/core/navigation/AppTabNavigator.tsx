import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { FImage } from '@tarvilo/ui-kit';
import { type ComponentType, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageConst } from '#/lib/images/imageConst';
import { Color } from '#/lib/theme/color';
import { BottomNavigationBar } from '../analytics/appEvents';
import { Coverable } from '../components/Coverable';
import { PageBoundary } from '../components/PageBoundary';
import { type TabName, TABS } from './routes';

export interface AppTab {
  name: TabName;
  component: ComponentType<object>;
}

const pictures = {
  [TABS.SEARCH]: { plain: ImageConst.search, focused: ImageConst.searchActive, width: 20 },
  [TABS.TRIPS]: { plain: ImageConst.trips, focused: ImageConst.tripsActive, width: 22 },
  [TABS.OFFERS]: { plain: ImageConst.offers, focused: ImageConst.offersActive, width: 20 },
  [TABS.DISCOVER]: { plain: ImageConst.discover, focused: ImageConst.discoverActive, width: 20 },
  [TABS.PROFILE]: { plain: ImageConst.profile, focused: ImageConst.profileActive, width: 20 },
};

/** `public/index.html` reserves the same height until the script has loaded. */
const BAR_HEIGHT = 56;

const Tab = createBottomTabNavigator();

export function AppTabNavigator({ tabs }: { tabs: AppTab[] }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Tab.Navigator
      screenLayout={({ children }) => (
        <InFront>
          <PageBoundary>{children}</PageBoundary>
        </InFront>
      )}
      screenOptions={{
        headerShown: false,
        tabBarStyle: [styles.bar, { height: BAR_HEIGHT + bottom }],
        tabBarItemStyle: styles.item,
        tabBarIconStyle: styles.icon,
        tabBarLabelStyle: styles.label,
        tabBarLabelPosition: 'below-icon',
        tabBarActiveTintColor: Color.DODGER_BLUE,
        tabBarInactiveTintColor: Color.WHITE_08,
      }}
    >
      {tabs.map(({ name, component }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          options={{ tabBarIcon: ({ focused }) => <TabIcon name={name} focused={focused} /> }}
          listeners={{
            tabPress: () => BottomNavigationBar({ label: name, action: `${name} clicked` }),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

/**
 * Wraps each tab. A tab in the background stays mounted, but its controls must not get the focus.
 */
function InFront({ children }: PropsWithChildren) {
  return <Coverable isCovered={!useIsFocused()}>{children}</Coverable>;
}

function TabIcon({ name, focused }: { name: TabName; focused: boolean }) {
  const { plain, focused: filled, width } = pictures[name];
  return (
    <FImage source={focused ? filled() : plain()} width={width} height={20} resizeMode="contain" />
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Color.PAYNE_GREY, borderTopWidth: 0 },
  // The button inside adds a padding of 5 on each side.
  item: { flex: 1, paddingVertical: 3 },
  icon: { width: 22, height: 20 },
  label: { fontFamily: 'Roboto-Medium', fontSize: 10, marginTop: 4 },
});
