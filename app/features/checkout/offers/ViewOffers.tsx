import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  CustomError,
  LoginSheet,
  PartBoundary,
  SafeAreaWrapper,
  type SheetHandle,
} from '#/core/components';
import { Color, DP, useLocalReducer } from '#/core/constants';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { CONSTANTS, OfferType } from '#/state/property/constants';
import { selectPdpData } from '#/state/property/selectors';
import { resetCouponState } from '#/state/property/slice';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { AppliedVoucher } from './AppliedVoucher';
import { CodeEntry } from './CodeEntry';
import { OfferCard } from './OfferCard';
import { offerWatcher } from './saga';
import { fetchOffer, offersSlice } from './slice';
import { ViewPagerShimmer } from './ViewPagerShimmer';

/** The page where the guest changes the coupon or gift voucher of the stay. */
export default function ViewOffers() {
  const { dispatch, getState } = useAppStore();
  const { localState, localDispatch } = useLocalReducer(offersSlice, offerWatcher);

  const { error, loading, offersList } = localState;

  function loadOffers() {
    const { couponDetails, initialCouponDetails, orderId } = selectPdpData(getState()).data;
    localDispatch(fetchOffer({ orderId, couponDetails, initialCouponDetails }));
  }
  const start = useEffectEvent(() => {
    loadOffers();
    dispatch(resetCouponState());
  });
  useEffect(() => start(), []);

  return (
    <SafeAreaWrapper headerTitle={CONSTANTS.VIEW_OFFERS}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <View style={styles.codes}>
          <CodeEntry type={OfferType.COUPON} />
          <VoucherEntry />
          <AppliedVoucher />
        </View>
        {loading && <ViewPagerShimmer />}
        {error ? (
          <CustomError error={error} onPressButton={loadOffers} />
        ) : (
          <>
            {Object.entries(offersList).map(([title, offers]) => (
              <View key={title} style={styles.category}>
                <View style={styles.heading}>
                  <FText role="heading" weight={700} style={styles.title}>
                    {title}
                  </FText>
                  <FText style={styles.subTitle}>{offers[0]?.categorySubTitle}</FText>
                </View>
                {offers.map((offer, index) => (
                  <PartBoundary key={index} of={offer}>
                    <OfferCard item={offer} />
                  </PartBoundary>
                ))}
              </View>
            ))}
            <FText style={styles.end}>{CONSTANTS.THATS_ALL_FOLKS}</FText>
          </>
        )}
      </ScrollView>
    </SafeAreaWrapper>
  );
}

/**
 * Only signed-in guests can use gift vouchers. If the guest signs in here, the field for the code
 * appears at once.
 */
function VoucherEntry() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const [isWanted, setIsWanted] = useState(false);
  const login = useRef<SheetHandle>(null);

  function openEntry() {
    setIsWanted(true);
    if (!isLoggedIn) login.current?.present();
  }

  return (
    <>
      {isLoggedIn && isWanted ? (
        <CodeEntry type={OfferType.VOUCHER} />
      ) : (
        <FTouchableOpacity accessibilityRole="button" onPress={openEntry} style={styles.voucher}>
          <FText style={styles.link}>{CONSTANTS.HAVE_A_GIFT_VOUCHER}</FText>
        </FTouchableOpacity>
      )}
      <LoginSheet
        ref={login}
        title={CONSTANTS.LOGIN_FOR_LOWEST_PRICES}
        subTitle={CONSTANTS.ALSO_UNLOCK_EXCLUSIVE_OFFERS}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.GREY_F5 },
  content: { flexGrow: 1 },
  codes: { gap: DP._12, padding: DP._16, backgroundColor: Color.WHITE },
  voucher: { alignSelf: 'flex-start' },
  link: { color: Color.LINK },
  category: { gap: DP._8, marginTop: DP._16, marginBottom: DP._10, marginHorizontal: DP._16 },
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: DP._12,
  },
  title: { flexShrink: 1, fontSize: DP._16, color: Color.DARK_BLUE_GREY },
  subTitle: { flexShrink: 1, fontSize: DP._12, color: Color.GREY_7C },
  end: { marginTop: 'auto', padding: DP._24, textAlign: 'center', color: Color.GREY_9B },
});
