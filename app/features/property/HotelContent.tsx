import { Toast } from '@tarvilo/base';
import { type RefObject, useDeferredValue, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { nativeDriver } from '#/lib/nativeDriver';
import {
  selectAreRoomsReplaced,
  selectAvailable,
  selectIsNearByAsked,
  selectPropertyAddress,
  selectShareUrl,
  selectShowPriceLoader,
  selectSoldOut,
  selectTotalOccupancy,
} from '#/state/property/selectors';
import { fetchNearByHotels } from '#/state/property/slice';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import {
  DualButtonFooter,
  PaymentDetailBox,
  RoomsSection,
  TravellerDetailForm,
  type TravellerFormHandle,
} from '../checkout';
import { Amenities } from './components/Amenities';
import { CallToActionButton } from './components/CallToActionButton';
import { HotelDescription } from './components/HotelDescription';
import { HotelImageList } from './components/HotelImageList';
import { HotelPolicy } from './components/HotelPolicy';
import { HotelReview } from './components/HotelReview';
import { MoreDetails } from './components/MoreDetails';
import { NearByHotels } from './components/NearByHotels';
import { PlacesOfInterestCard } from './components/PlacesOfInterestCard';
import { SoldOutStrip } from './components/SoldOutStrip';
import { FormScroll } from './FormScroll';
import { RoomsLoading } from './placeholders/RoomsLoading';
import { GuestReviews } from './reviews/GuestReviews';
import { SectionBoundaries } from './SectionBoundaries';
import { useLeftPlace } from './useLeftPlace';

/**
 * Nearby hotels load when the guest has scrolled this far, because the guest may then want to see
 * other hotels.
 */
const NEARBY_FROM = 660;

/** Used until the footer has been measured. */
const FOOTER_HEIGHT = 110;

interface HotelContentProps {
  onPressCheckIn: () => void;
}

export function HotelContent({ onPressCheckIn }: HotelContentProps) {
  const { dispatch, getState } = useAppStore();
  const { bottom } = useSafeAreaInsets();
  const share = useAppSelector(selectShareUrl);
  const isPricing = useAppSelector(selectShowPriceLoader);
  const soldOut = useAppSelector(selectSoldOut);
  const isClosed = useAppSelector(selectAvailable) === false || !!soldOut;
  const hasRooms = !!useAppSelector(selectTotalOccupancy);
  /** False until the first screenful has rendered. The rest of the page renders after it. */
  const isComplete = useDeferredValue(true, false);

  const page = useRef<ScrollView>(null);
  const top = useRef<View>(null);
  const rooms = useRef<View>(null);
  const travellers = useRef<TravellerFormHandle>(null);
  /** Measures the position each time, because the position changes when a section above grows. */
  function scrollTo(part: RefObject<View | null>) {
    top.current?.measureInWindow((_x, start) =>
      part.current?.measureInWindow((_left, y) => page.current?.scrollTo({ y: y - start })),
    );
  }

  const { isReturning, goOn, follow } = useLeftPlace(page);
  useEffect(() => {
    if (isClosed && !isReturning.current) page.current?.scrollTo({ y: 0 });
  }, [isClosed, isReturning]);

  const areRoomsReplaced = useAppSelector(selectAreRoomsReplaced);
  useEffect(() => {
    if (areRoomsReplaced) scrollTo(rooms);
  }, [areRoomsReplaced]);

  /** The footer is hidden until the guest scrolls, or reaches its buttons with the Tab key. */
  const [footerOffset] = useState(() => new Animated.Value(100));
  const [footerHeight, setFooterHeight] = useState(FOOTER_HEIGHT + bottom);
  const isFooterShown = useRef(false);
  function showFooter() {
    if (isFooterShown.current) return;
    isFooterShown.current = true;
    const move = { toValue: -100, duration: 200, useNativeDriver: nativeDriver };
    Animated.timing(footerOffset, move).start();
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    showFooter();
    follow(nativeEvent);
    if (nativeEvent.contentOffset.y <= NEARBY_FROM) return;
    const state = getState();
    if (selectIsNearByAsked(state) || !selectPropertyAddress(state)?.latitude) return;
    dispatch(fetchNearByHotels());
  }

  function leadToRooms() {
    Toast.show('Please select at least one room', true);
    scrollTo(rooms);
  }

  return (
    <>
      <FormScroll
        ref={page}
        onScroll={onScroll}
        onContentSizeChange={goOn}
        covered={isClosed ? 10 : footerHeight}
      >
        <View ref={top} />
        <SectionBoundaries>
          {isClosed && <SoldOutStrip handleCheckInDatePress={onPressCheckIn} />}
          <HotelImageList share={share} />
          <HotelDescription />
          <HotelReview />
        </SectionBoundaries>
        {isComplete && !isClosed && (
          <SectionBoundaries>
            <View ref={rooms}>
              <RoomsSection placeholder={<RoomsLoading />} />
            </View>
            <HotelPolicy />
            <Amenities />
            {hasRooms && <PaymentDetailBox />}
            <TravellerDetailForm ref={travellers} />
            <GuestReviews />
            <PlacesOfInterestCard />
            <MoreDetails />
          </SectionBoundaries>
        )}
        {isComplete && (
          <SectionBoundaries>
            <NearByHotels />
            <CallToActionButton />
          </SectionBoundaries>
        )}
      </FormScroll>
      {isPricing && <View style={styles.shield} />}
      {isComplete && !isClosed && (
        <DualButtonFooter
          handleScrollTo={leadToRooms}
          handleScrollToTraveller={() => travellers.current?.showMissing()}
          visibility={footerOffset}
          onFocus={showFooter}
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  /**
   * Blocks presses on the page while the price loads. The guest can still press the back button.
   */
  shield: StyleSheet.absoluteFill,
});
