/*
 * Shows the wallet to a guest who is logged in and a login form to others. `Wallet` loads the
 * transactions into `walletReducer` and draws an error, a loader or the list from the state. The
 * list asks for more when its end comes near, and its header can start a refresh. Banners appear
 * after one of the rows, or in place of the rows if there are none.
 */
import { SafeAreaHOC } from '@tarvilo/ui-kit';
import { useLayoutEffect } from 'react';
import { FlatList, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { CustomError, ListEnd, LoginView, PartBoundary, useTryAgain } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';
import { usePageError } from '#/core/errors/usePageError';
import { SCREENS } from '#/core/navigation';
import { useBookingChanges } from '#/core/useBookingChanges';
import { selectCountryCode, selectIsLoggedIn, selectPhoneNumber } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { BannerList } from './components/BannerList';
import { TransactionInfo } from './components/TransactionInfo';
import { WalletBand } from './components/WalletBand';
import { WalletFooter } from './components/WalletFooter';
import { WalletHeader } from './components/WalletHeader';
import { WalletLoader } from './components/WalletLoader';
import { fetchTransactions } from './slice';

/**
 * `Wallet` is mounted only after login, so nothing is fetched for a guest who is logged out, and
 * logging in starts the first load.
 */
export default function WalletScreen() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  return isLoggedIn ? (
    <SafeAreaHOC disableBottom barBackgroundColor={Color.DEEP_INDIGO}>
      <Wallet />
    </SafeAreaHOC>
  ) : (
    <SafeAreaHOC>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <LoginView heading={Strings.WALLET_SCREEN.WALLET} showBackButton showToastError />
      </KeyboardAvoidingView>
    </SafeAreaHOC>
  );
}

function Wallet() {
  const dispatch = useAppDispatch();
  const wallet = useAppSelector((state) => state.walletReducer);
  const { transactions, banners, totalPoints, isLoading, listLoader } = wallet;
  // On page 1 of 3 the list ends with `ListEnd`, and on page 3 of 3 with the footer.
  const hasMore = wallet.currentPage < wallet.totalPages;
  const error = usePageError();
  const tryAgain = useTryAgain(SCREENS.WALLET);
  // Joined to one text only if both parts are there: '91' and '98123' give '91-98123'. If one is
  // missing, the header gets `undefined` rather than half a number.
  const account = [useAppSelector(selectCountryCode), useAppSelector(selectPhoneNumber)];
  const changes = useBookingChanges();
  // Reaching the end of the list dispatches this on the last page too, since `hasMore` only
  // selects the footer.
  const load = (isRefresh: boolean) => dispatch(fetchTransactions({ isRefresh }));

  // This is a layout effect, because with `useEffect` the first render would show the credits of
  // the last visit.
  useLayoutEffect(() => {
    // Runs on mount and again when `changes` has a new value, so the credits are fetched afresh
    // after a change to a booking.
    dispatch(fetchTransactions({ isRefresh: true }));
  }, [dispatch, changes]);

  // The early returns must stay below all hooks, because React needs the same hooks in every
  // render. An error is checked first, so it is shown even while `isLoading` is set. The band
  // keeps the way back on the page.
  if (error) {
    return (
      <>
        <WalletBand height={DP._120} />
        <CustomError error={error} />
      </>
    );
  }
  if (isLoading) return <WalletLoader />;
  return (
    <FlatList
      data={transactions}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <PartBoundary of={item}>
          <TransactionInfo item={item} index={index} banners={banners} />
        </PartBoundary>
      )}
      ListHeaderComponent={
        <WalletHeader
          totalPoints={totalPoints}
          phoneNumberWithCountryCode={account.every(Boolean) ? account.join('-') : undefined}
          onRefresh={() => load(true)}
          hideRecentTransaction={transactions.length === 0}
        />
      }
      ListEmptyComponent={
        <View style={styles.belowBalance}>
          {banners.list.length > 0 && <BannerList banners={banners} />}
        </View>
      }
      ListFooterComponent={
        hasMore ? <ListEnd isLoading={listLoader} tryAgain={tryAgain} /> : <WalletFooter />
      }
      bounces={false}
      showsVerticalScrollIndicator={false}
      onEndReached={() => load(false)}
      onEndReachedThreshold={0.3}
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * `flexGrow` makes the content fill the page even with few rows. `belowBalance` has the same top
 * margin as the heading row in `WalletHeader`, which is hidden when the list is empty.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  content: { flexGrow: 1, paddingBottom: DP._24 },
  belowBalance: { marginTop: DP._60 },
});
