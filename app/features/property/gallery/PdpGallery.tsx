import { ScrollableTabBar } from '@tarvilo/ui-kit';
import { type ComponentRef, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import { PdpGalleryImageCategoryClicked } from '#/core/analytics/bookingEvents';
import { SafeAreaWrapper } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import {
  selectGalleryImages,
  selectPropertyId,
  selectPropertyName,
} from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { PictureRow, SectionHeader, SectionListFooter } from './GalleryParts';
import { type GalleryRow, getGalleryRows } from './galleryRows';

const SCREEN_OPENING_MS = 500;
/** Not every platform reports the end of scrolling, so wait this long after the last event. */
const SCROLL_END_MS = 150;

/** All pictures of the hotel, grouped by category. */
export default function PdpGallery() {
  const tabHeaderName = useRouteParams<'PdpGallery'>()?.tabHeaderName;
  const propertyName = useAppSelector(selectPropertyName);
  const propertyId = useAppSelector(selectPropertyId);
  const images = useAppSelector(selectGalleryImages);
  const rows = useMemo(() => getGalleryRows(images), [images]);
  const titles = Object.keys(images ?? {});

  const list = useRef<FlatList<GalleryRow>>(null);
  const tabBar = useRef<ComponentRef<typeof ScrollableTabBar>>(null);
  const selected = useRef<string>(undefined);
  /** True while the list scrolls to a pressed tab. The tabs on the way are not selected. */
  const isUnderWay = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const tellCategory = (title: string) =>
    PdpGalleryImageCategoryClicked({
      label: `PID:${propertyId}`,
      action: `${title} Images Viewed`,
    });

  function showCategory(title = '') {
    const isFirst = selected.current === undefined;
    selected.current = title;
    const place = rows.find((row) => row.title === title && !row.url);
    list.current?.scrollToOffset({ offset: place?.offset ?? 0, animated: !isFirst });
    // The tab bar makes the first call itself, without a press by the guest.
    if (isFirst) return;
    isUnderWay.current = true;
    tellCategory(title);
  }

  function followList({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    clearTimeout(rest.current);
    rest.current = setTimeout(endWay, SCROLL_END_MS);
    const { y } = nativeEvent.contentOffset;
    const title = rows.find(({ offset }) => offset >= y)?.title;
    if (isUnderWay.current || !title || title === selected.current) return;
    const isFirst = selected.current === undefined;
    selected.current = title;
    tabBar.current?.scrollToTab(title);
    if (!isFirst) tellCategory(title);
  }

  function endWay() {
    isUnderWay.current = false;
  }

  const openCategory = useEffectEvent(() => {
    if (!tabHeaderName || !titles.includes(tabHeaderName)) return;
    showCategory(tabHeaderName);
    tabBar.current?.scrollToTab(tabHeaderName);
  });
  useEffect(() => {
    const opening = setTimeout(() => openCategory(), SCREEN_OPENING_MS);
    return () => {
      clearTimeout(opening);
      clearTimeout(rest.current);
    };
  }, []);

  return (
    <SafeAreaWrapper headerTitle={propertyName}>
      <ScrollableTabBar
        ref={tabBar}
        data={titles}
        startingIndex={0}
        onTabClick={(index) => showCategory(titles[index])}
        containerStyle={styles.bar}
        bottomBarStyle={styles.underline}
        tabStyle={styles.tab}
        selectedTabTextStyle={styles.tabText}
        unSelectedTabTextStyle={styles.tabText}
      />
      <FlatList
        ref={list}
        tabIndex={0}
        data={rows}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) =>
          item.url ? <PictureRow row={item} /> : <SectionHeader row={item} />
        }
        getItemLayout={(_, index) => ({ index, length: 0, offset: 0, ...rows[index] })}
        ListFooterComponent={SectionListFooter}
        bounces={false}
        scrollEventThrottle={50}
        onScroll={followList}
        onScrollBeginDrag={endWay}
      />
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 0, backgroundColor: Color.THEME_BLUE },
  underline: { height: DP._3, backgroundColor: Color.WHITE },
  tab: {
    justifyContent: 'center',
    minHeight: DP._32,
    paddingVertical: 0,
    paddingHorizontal: DP._12,
  },
  tabText: { color: Color.GREY_E0 },
});
