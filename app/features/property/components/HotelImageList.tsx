import { FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useMemo, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  useWindowDimensions,
} from 'react-native';
import { PdpGalleryImageClicked } from '#/core/analytics/bookingEvents';
import { Color, DP, ImageConst } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { shareLink } from '#/lib/services/shareSheet';
import { CONSTANTS } from '#/state/property/constants';
import {
  selectCouponCode,
  selectGalleryImages,
  selectMetaImageUrl,
  selectPropertyId,
  selectPropertyName,
  selectShowPriceLoader,
} from '#/state/property/selectors';
import { selectStay } from '#/state/property/stay';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { getHotelImages, getShareLink } from '../pictures';
import { SlideControl } from './SlideControl';

/** If there are more pictures than this, the last page opens the gallery. */
const MOST_PAGES = 7;
const HEIGHT = 252;
/** Not every platform reports the end of a swipe, so wait this long after the last event. */
const SCROLL_END_MS = 150;

const openGallery = () => NavigationService.navigate(SCREENS.PDP_GALLERY);

/** The first pictures of the hotel, one at a time. */
export function HotelImageList({ share }: { share: string }) {
  const images = useAppSelector(selectGalleryImages);
  const isPricing = useAppSelector(selectShowPriceLoader);
  const openersPicture = useAppSelector(selectMetaImageUrl);
  const propertyId = useAppSelector(selectPropertyId);

  const pictures = useMemo(() => getHotelImages(images), [images]);
  const total = pictures.length;
  const pages = pictures.slice(0, MOST_PAGES);
  if (total === 0 && isPricing && openersPicture) pages.push(openersPicture);

  const { width } = useWindowDimensions();
  const strip = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [index, setIndex] = useState(0);
  useEffect(() => () => clearTimeout(rest.current), []);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    clearTimeout(rest.current);
    rest.current = setTimeout(
      () => setIndex(Math.round(contentOffset.x / layoutMeasurement.width)),
      SCROLL_END_MS,
    );
  }

  function showPage(next: number) {
    strip.current?.scrollTo({ x: next * width, animated: true });
    setIndex(next);
  }

  function showNext() {
    PdpGalleryImageClicked({
      label: `Position:${index + 2}`,
      action: 'Gallery Image Viewed',
      PID: propertyId,
    });
    showPage(index + 1);
  }

  const hasNext = index < pages.length - 1;

  return (
    <View style={styles.carousel}>
      {pages.length === 0 && (
        <FImage
          source={ImageConst.hotelImagePlaceholder()}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      )}
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {pages.map((picture, page) => (
          <View key={page} style={[styles.page, { width }]}>
            {Math.abs(page - index) <= 1 &&
              (total > MOST_PAGES && page === MOST_PAGES - 1 ? (
                <MorePictures />
              ) : (
                <Picture address={picture} label={`Picture ${page + 1} of ${total || 1}`} />
              ))}
          </View>
        ))}
      </ScrollView>
      {/* Darkens the lower edge, so that white icons are visible on every picture. */}
      {pages.length > 0 && (
        <LinearGradient colors={['transparent', Color.BLACK]} style={styles.shade} />
      )}
      {index > 0 && <SlideControl direction="previous" onPress={() => showPage(index - 1)} />}
      {hasNext && <SlideControl direction="next" onPress={showNext} />}
      {hasNext && (
        <View style={styles.counter}>
          <Glyph name="image-multiple" size={16} color={Color.WHITE} />
          <FText weight={500} style={styles.counterText}>{`${index + 1}/${total}`}</FText>
        </View>
      )}
      <ShareButton share={share} color={pages.length > 0 ? Color.WHITE : Color.DARK_BLUE_GREY} />
    </View>
  );
}

function Picture({ address, label }: { address: string; label: string }) {
  return (
    <FTouchableOpacity
      accessibilityRole="imagebutton"
      accessibilityLabel={label}
      onPress={openGallery}
      style={styles.page}
    >
      <FImage
        source={{ uri: address }}
        defaultSource={ImageConst.hotelImagePlaceholder()}
        resizeMode="cover"
        loading="eager"
        style={[styles.page, styles.below]}
      />
    </FTouchableOpacity>
  );
}

function MorePictures() {
  return (
    <FTouchableOpacity accessibilityRole="button" onPress={openGallery} style={styles.page}>
      <FImage
        source={ImageConst.moreImages()}
        resizeMode="cover"
        style={[StyleSheet.absoluteFill, styles.below]}
      />
      <View style={styles.more}>
        <View style={styles.moreBadge}>
          <Glyph name="image-outline" size={22} color={Color.WHITE} />
        </View>
        <FText weight={500}>{CONSTANTS.TAP_TO_SEE}</FText>
      </View>
    </FTouchableOpacity>
  );
}

function ShareButton({ share, color }: { share: string; color: string }) {
  const { getState } = useAppStore();

  function shareHotel() {
    const state = getState();
    const link = getShareLink(share, {
      propertyId: selectPropertyId(state),
      couponCode: selectCouponCode(state),
      search: selectStay(state),
    });
    const title = selectPropertyName(state) ?? '';
    void shareLink({ message: 'Check out this fabulous hotel on Tarvilo', link, title });
  }

  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Share this hotel"
      activeOpacity={0.6}
      hitSlop={8}
      onPress={shareHotel}
      style={styles.share}
    >
      <Glyph name="share-variant" size={25} color={color} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  carousel: { height: HEIGHT, backgroundColor: Color.GREY_E8 },
  // Puts the browser's focus ring inside the picture, because the list of pictures would cut off a
  // ring outside.
  page: { height: HEIGHT, outlineOffset: -DP._4 },
  below: { zIndex: -1 },
  shade: { position: 'absolute', bottom: 0, width: '100%', height: 70, pointerEvents: 'none' },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DP._8 },
  moreBadge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._40,
    height: DP._40,
    borderRadius: DP._20,
    backgroundColor: Color.BLACK,
  },
  counter: {
    position: 'absolute',
    bottom: DP._14,
    left: DP._16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._6,
    pointerEvents: 'none',
  },
  counterText: { fontSize: DP._13, color: Color.WHITE },
  share: { position: 'absolute', right: DP._16, bottom: DP._10, zIndex: 1 },
});
