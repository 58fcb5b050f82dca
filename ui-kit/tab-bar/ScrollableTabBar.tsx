import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Animated,
  ScrollView,
  StyleSheet,
  View,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { nativeDriver } from '../feedback/nativeDriver';
import { Color } from '../theme/color';
import { Tab, type TabStyles } from './Tab';

/** Width of the underline before it is scaled to the width of a tab. */
const MAX_TAB_WIDTH = 100;
const ANIMATION_DURATION = 250;

export interface ScrollableTabBarProps extends TabStyles {
  ref?: Ref<ScrollableTabBarHandle>;
  /**
   * Titles of the tabs. The list can be empty at first. After it has been filled, later changes
   * have no effect.
   */
  data: string[];
  startingIndex?: number;
  onTabClick: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  bottomBarStyle?: StyleProp<ViewStyle>;
}

export interface ScrollableTabBarHandle {
  /**
   * Selects the tab with this title. If several tabs have the title, all of them are selected one
   * after the other. Calls `onTabClick` only if `notify` is true.
   */
  scrollToTab(title: string, notify?: boolean): void;
}

export function ScrollableTabBar({
  ref,
  onTabClick,
  containerStyle,
  bottomBarStyle,
  ...given
}: ScrollableTabBarProps) {
  const [made, setMade] = useState(given);
  if (made.data.length === 0 && given.data.length > 0) setMade(given);
  const { data, startingIndex, ...tabStyles } = made;

  const [selected, setSelected] = useState<number>();
  const strip = useRef<ScrollView>(null);
  const barWidth = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);
  const marked = useRef<number>(undefined);
  const [position] = useState(() => new Animated.Value(1));
  const [stretch] = useState(() => new Animated.Value(1));

  function select(index: number, notify = true) {
    setSelected(index);
    mark(index);
    if (notify) onTabClick(index);
  }

  /** Scrolls the tab to the middle of the bar and moves the underline to the tab. */
  function mark(index: number) {
    marked.current = index;
    const place = places.current[index];
    if (!place) return;
    const { x, width } = place;
    const scale = width / MAX_TAB_WIDTH;
    glide(position, x - ((1 - scale) / 2) * MAX_TAB_WIDTH);
    glide(stretch, scale);
    strip.current?.scrollTo({ x: x - (barWidth.current - width) / 2, animated: true });
  }

  function placeTab(index: number, place: LayoutRectangle) {
    places.current[index] = place;
    if (marked.current === index) mark(index);
    else if (marked.current === undefined && startingIndex === index) select(index);
  }

  function measureBar(width: number) {
    barWidth.current = width;
    if (marked.current !== undefined) mark(marked.current);
  }

  useImperativeHandle(ref, () => ({
    scrollToTab(title, notify = false) {
      data.forEach((tab, index) => tab === title && select(index, notify));
    },
  }));

  return (
    <View
      style={[styles.bar, containerStyle]}
      onLayout={(event) => measureBar(event.nativeEvent.layout.width)}
    >
      <ScrollView
        ref={strip}
        horizontal
        accessibilityRole="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {data.map((title, index) => (
          <Tab
            key={index}
            {...tabStyles}
            title={title}
            selected={index === selected}
            onPress={() => select(index)}
            onLayout={(place) => placeTab(index, place)}
          />
        ))}
        <Animated.View
          style={[
            styles.underline,
            bottomBarStyle,
            { transform: [{ translateX: position }, { scaleX: stretch }] },
          ]}
        />
      </ScrollView>
    </View>
  );
}

function glide(value: Animated.Value, toValue: number) {
  Animated.timing(value, {
    toValue,
    duration: ANIMATION_DURATION,
    useNativeDriver: nativeDriver,
  }).start();
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Color.WHITE,
    zIndex: 1,
    borderBottomWidth: 1,
    borderColor: Color.PALE_GREY_THREE,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.1,
    shadowRadius: 10,
    elevation: 4,
  },
  tabs: { paddingHorizontal: 16, alignItems: 'center' },
  underline: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: MAX_TAB_WIDTH,
    height: 2,
    borderTopLeftRadius: 2.5,
    borderTopRightRadius: 2.5,
    overflow: 'hidden',
    backgroundColor: Color.DODGER_BLUE,
  },
});
