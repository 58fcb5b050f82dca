import { ConsumerComps, SafeAreaHOC } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet } from 'react-native';
import { Color, DP, Strings } from '#/core/constants';
import { NavigationService, type SCREENS, TABS } from '#/core/navigation';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { BottomBar } from './components/BottomBar';
import { MembershipInfoCard } from './components/MembershipInfoCard';
import { type MembershipTiers, type MembershipUserData } from './types';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    [SCREENS.ORVANE_MEMBER]: { membershipData: MembershipUserData; tiers: MembershipTiers };
  }
}

const texts = Strings.ORVANE_MEMBER_SCREEN;

/**
 * Shows the guest's membership. The page of the programme has loaded the data, and passes it in the
 * route's parameters.
 */
export default function OrvaneMember() {
  const { membershipData, tiers } = useRouteParams<'OrvaneMember'>();
  return (
    <SafeAreaHOC disableBottom>
      <ConsumerComps.StackHeader
        title={texts.SCREEN_TITLE}
        onBackClick={NavigationService.goBack}
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <MembershipInfoCard
          userData={membershipData}
          tier={tiers[membershipData.data.tierId ?? '']}
        />
      </ScrollView>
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
