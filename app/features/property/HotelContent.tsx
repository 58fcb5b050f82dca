import { useDeferredValue, useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';
import {
  selectAvailable,
  selectIsNearByFetched,
  selectIsNearByFetching,
  selectPropertyAddress,
  selectShareUrl,
  selectSoldOut,
} from '#/state/property/selectors';
import { fetchNearByHotels } from '#/state/property/slice';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { RoomsSection } from '../checkout';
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
import { GuestReviews } from './reviews/GuestReviews';

/** Whoever has scrolled this far may want to see other hotels. */
const NEARBY_FROM = 660;

interface HotelContentProps {
  onPressCheckIn: () => void;
}

export function HotelContent({ onPressCheckIn }: HotelContentProps) {
  const { dispatch, getState } = useAppStore();
  const share = useAppSelector(selectShareUrl);
  const soldOut = useAppSelector(selectSoldOut);
  const isAvailable = useAppSelector(selectAvailable) !== false;
  const isClosed = soldOut || !isAvailable;
  const page = useRef<ScrollView>(null);
  /** What lies below the first screenful is drawn once that stands. */
  const isComplete = useDeferredValue(true, false);

  useEffect(() => {
    if (isClosed) page.current?.scrollTo({ y: 0, animated: true });
  }, [isClosed]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (nativeEvent.contentOffset.y <= NEARBY_FROM) return;
    const state = getState();
    const isAsked = selectIsNearByFetched(state) || selectIsNearByFetching(state);
    if (!isAsked && selectPropertyAddress(state)?.latitude) dispatch(fetchNearByHotels());
  }

  return (
    <FormScroll
      ref={page}
      onScroll={onScroll}
      contentContainerStyle={{ paddingBottom: isClosed ? 10 : 100 }}
    >
      {isClosed && <SoldOutStrip handleCheckInDatePress={onPressCheckIn} />}
      <HotelImageList share={share} />
      <HotelDescription />
      <HotelReview />
      {isComplete && (
        <>
          {!isClosed && (
            <>
              <RoomsSection />
              <HotelPolicy />
              <Amenities />
              <GuestReviews />
              <PlacesOfInterestCard />
              <MoreDetails />
            </>
          )}
          <NearByHotels />
          <CallToActionButton />
        </>
      )}
    </FormScroll>
  );
}
