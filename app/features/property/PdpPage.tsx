import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clipped } from '#/core/components/clipped';
import { Coverable } from '#/core/components/Coverable';
import { StayBar } from '#/core/components/StayBar';
import { Color, DP } from '#/core/constants';
import { NavigationService } from '#/core/navigation';
import { usePageTitle } from '#/core/navigation/usePageTitle';
import {
  selectIsMetaDataAvailable,
  selectPropertyName,
  selectShowPriceLoader,
} from '#/state/property/selectors';
import { updateStateDetails } from '#/state/property/slice';
import { SearchCalenderModalType } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { SearchLayer } from '../search';
import { ErrorComponent } from './components/ErrorComponent';
import { HotelContent } from './HotelContent';
import { PDPFullView } from './placeholders/PDPFullView';
import { CustomPDPSheet } from './sheets/CustomPDPSheet';
import { getKnownName, useHotelOfPage } from './useHotelOfPage';
import { useStayOfToday } from './useStayOfToday';

const { CHECK_IN, CHECK_OUT } = SearchCalenderModalType;

/** The page of a hotel. Several can be open at once, but the store holds only the top one. */
export default function PdpPage() {
  const dispatch = useAppDispatch();
  const { hotel, isOnShow } = useHotelOfPage();
  useStayOfToday(isOnShow);
  const isPricing = useAppSelector(selectShowPriceLoader);
  const isLoaded = useAppSelector(selectIsMetaDataAvailable) && isOnShow;
  const loadedName = useAppSelector(selectPropertyName);
  usePageTitle((isLoaded && loadedName) || getKnownName(hotel));
  const errorStatus = useAppSelector(({ pdpReducer }) => pdpReducer.uiState.errorStatus);
  const hasFailed = !!errorStatus && !isPricing && isOnShow;
  const [editedPart, setEditedPart] = useState<SearchCalenderModalType>();
  const closeSearch = () => setEditedPart(undefined);

  function priceNewStay() {
    closeSearch();
    dispatch(updateStateDetails());
  }

  return (
    <>
      <SafeAreaHOC disableBottom>
        <Coverable isCovered={hasFailed || !!editedPart}>
          <ConsumerComps.StackHeader
            onBackClick={NavigationService.goBack}
            leftView={<StayBar edit={isPricing ? undefined : setEditedPart} style={styles.stay} />}
            containerStyle={styles.header}
          />
          <View style={styles.page}>
            {isLoaded ? (
              <HotelContent onPressCheckIn={() => setEditedPart(CHECK_IN)} />
            ) : (
              <PDPFullView hotel={hotel} />
            )}
          </View>
          {isOnShow && <CustomPDPSheet />}
        </Coverable>
        {hasFailed && <ErrorComponent handleCheckOutDatePress={() => setEditedPart(CHECK_OUT)} />}
      </SafeAreaHOC>
      {editedPart && (
        <SearchLayer part={editedPart} onClose={closeSearch} onSearch={priceNewStay} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: DP._8 },
  stay: { flex: 1, elevation: 0, shadowOpacity: 0 },
  page: { ...clipped, flex: 1, backgroundColor: Color.GREY_F5 },
});
