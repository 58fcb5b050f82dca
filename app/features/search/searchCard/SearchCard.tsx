import { Button, FText } from '@tarvilo/ui-kit';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { searchTarviloClicked, UpdateButtonSrpClicked } from '#/core/analytics';
import { LoadingSpinner, type SheetHandle } from '#/core/components';
import { Color, DP, Utils } from '#/core/constants';
import { selectSearchCardData } from '#/state/search/selectors';
import { leaveSearchCard, updateSearchCardData, updateSearchData } from '#/state/search/slice';
import {
  ProductSearchType,
  SearchCalenderModalType,
  type SearchCardRecord,
} from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { DatePickerModal } from '../calendar/DatePickerModal';
import { GuestModal } from '../guests/GuestModal';
import { SearchProduct } from '../placeSearch/SearchProduct';
import { PlaceField } from './PlaceField';
import { StayFields } from './StayFields';

interface SearchCardProps {
  btnText?: string;
  /** The picker that is open at first. */
  selectedModal?: SearchCalenderModalType;
  showCitySearch?: boolean;
  /** Called right after a search has been sent. */
  callBack?: () => void;
  /** Closes the layer that contains the card, before the page of a hotel opens. */
  closeAllModal?: () => void;
  navigateToSrpOnUpdate?: boolean;
  /** Read the position again if the search is for hotels near the guest. */
  updateLocation?: boolean;
}

const UPDATE = 'Update';
const { CHECK_IN, CHECK_OUT, CITY_SEARCH, GUEST } = SearchCalenderModalType;

/**
 * Place, dates and guests of a search. If `selectedModal` changes, the card is mounted again with
 * that picker open.
 */
export function SearchCard(props: SearchCardProps) {
  return <Card key={props.selectedModal} {...props} />;
}

function Card({
  btnText = UPDATE,
  selectedModal,
  showCitySearch = true,
  callBack,
  closeAllModal,
  navigateToSrpOnUpdate = false,
  updateLocation = false,
}: SearchCardProps) {
  const dispatch = useAppDispatch();
  const card = useAppSelector(selectSearchCardData);
  const awaitedPlace = useAppSelector(({ searchReducer }) => searchReducer.awaitedPlace);
  const isLookingUpPlace = !!awaitedPlace;

  useEffect(
    () => () => {
      dispatch(leaveSearchCard());
    },
    [dispatch],
  );

  const calendar = useRef<SheetHandle>(null);
  const [isChoosingGuests, setIsChoosingGuests] = useState(selectedModal === GUEST);
  const [isChoosingPlace, setIsChoosingPlace] = useState(selectedModal === CITY_SEARCH);
  const [isPlaceMissing, setIsPlaceMissing] = useState(false);

  function openCalendar(withCheckout: boolean) {
    dispatch(updateSearchCardData({ withCheckout }));
    calendar.current?.present();
  }

  const openSelectedCalendar = useEffectEvent(() => {
    if (selectedModal === CHECK_IN || selectedModal === CHECK_OUT) {
      openCalendar(selectedModal === CHECK_OUT);
    }
  });
  useEffect(() => openSelectedCalendar(), []);

  // `useCallback` keeps this function the same, because a new function would render the hundreds of
  // cities in the place search again.
  const closePlaceSearch = useCallback(() => setIsChoosingPlace(false), []);

  function handleSearchHotels() {
    trackSearch(card, btnText);
    if (isLookingUpPlace) return;

    const isIncomplete = showCitySearch && !card.cardSearchTitle;
    setIsPlaceMissing(isIncomplete);
    if (isIncomplete) return;

    dispatch(
      updateSearchData({
        type: ProductSearchType.SEARCH,
        _city: card,
        updateRecent: true,
        updateLocation,
        navigateToSrp: navigateToSrpOnUpdate,
      }),
    );
    callBack?.();
  }

  return (
    <View style={styles.card}>
      {showCitySearch && (
        <PlaceField
          title={awaitedPlace || card.cardSearchTitle}
          isMissing={isPlaceMissing}
          onPress={() => setIsChoosingPlace(true)}
        />
      )}
      <StayFields
        stay={card}
        onPressCheckIn={() => openCalendar(false)}
        onPressCheckOut={() => openCalendar(true)}
        onPressGuests={() => setIsChoosingGuests(true)}
      />
      <Button
        testID={Utils.tID('button-search')}
        accessibilityLabel={btnText}
        aria-busy={isLookingUpPlace}
        activeOpacity={0.7}
        onPress={handleSearchHotels}
        style={styles.button}
      >
        {isLookingUpPlace ? (
          <LoadingSpinner />
        ) : (
          <FText weight={500} testID={Utils.tID('label-search')}>
            {btnText}
          </FText>
        )}
      </Button>

      <GuestModal open={isChoosingGuests} handleClose={() => setIsChoosingGuests(false)} />
      <DatePickerModal ref={calendar} />
      <SearchProduct
        open={isChoosingPlace}
        handleClose={closePlaceSearch}
        closeAllModal={closeAllModal}
      />
    </View>
  );
}

function trackSearch(card: SearchCardRecord, btnText: string) {
  const { cardSearchTitle, checkIn, checkOut, guests } = card;
  if (btnText !== UPDATE) {
    searchTarviloClicked({ label: cardSearchTitle });
    return;
  }
  const party = Utils.getPluralText(guests ?? 0, 'guest');
  UpdateButtonSrpClicked({
    label: [cardSearchTitle, `${checkIn}:${checkOut}`, party].join('|'),
    checkin_date: checkIn,
    checkout_date: checkOut,
    action: 'Update CTA Clicked',
  });
}

const styles = StyleSheet.create({
  card: {
    borderRadius: DP._12,
    backgroundColor: Color.WHITE,
    ...Utils.shadowObj,
  },
  button: {
    minHeight: DP._48,
    margin: DP._12,
    borderRadius: DP._24,
    backgroundColor: Color.THEME_YELLOW,
  },
});
