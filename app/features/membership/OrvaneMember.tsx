import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CustomError, LoaderSize, LoadingSpinner } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';
import { NavigationService, SCREENS, TABS } from '#/core/navigation';
import { useOwnRoute } from '#/core/navigation/useOwnRoute';
import { selectPageErrors } from '#/state/app/selectors';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { BottomBar } from './components/BottomBar';
import { MembershipInfoCard } from './components/MembershipInfoCard';

const texts = Strings.ORVANE_MEMBER_SCREEN;

/**
 * Shows the guest's membership. The page of the programme loads the data. Do not pass it in the
 * route's parameters: the browser's forward button would show it to the next guest.
 */
export default function OrvaneMember() {
  const { isLoading, tiers, userData } = useAppSelector(
    ({ membershipReducer }) => membershipReducer,
  );
  const error = useAppSelector(selectPageErrors)[SCREENS.MEMBERSHIP];
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { close } = useOwnRoute();

  useEffect(() => {
    // The browser's forward button may open this page again after the session has ended.
    if (!isLoggedIn) close();
  }, [close, isLoggedIn]);

  return (
    <SafeAreaHOC disableBottom>
      <ConsumerComps.StackHeader
        title={texts.SCREEN_TITLE}
        onBackClick={NavigationService.goBack}
      />
      {error ? (
        <CustomError error={error} />
      ) : (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          {isLoading || !isLoggedIn ? (
            <LoadingSpinner size={LoaderSize.MEDIUM} />
          ) : (
            <MembershipInfoCard userData={userData} tier={tiers[userData.data.tierId ?? '']} />
          )}
        </ScrollView>
      )}
      <BottomBar onPress={() => NavigationService.navigateToTab(TABS.SEARCH)}>
        {texts.EARN_MORE_BOOK_NOW}
      </BottomBar>
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BACKGROUND },
  content: { paddingHorizontal: DP._16, paddingVertical: DP._12 },
});
