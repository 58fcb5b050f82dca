import { FImage, FText } from '@tarvilo/ui-kit';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loyalty_Details } from '#/core/analytics/profileEvents';
import {
  LoaderSize,
  LoadingSpinner,
  LoginSheet,
  PartBoundary,
  SafeAreaWrapper,
  type SheetHandle,
} from '#/core/components';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { useBookingChanges } from '#/core/useBookingChanges';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { BottomBar } from './components/BottomBar';
import { MembershipTierList } from './components/MembershipTierList';
import { PointsRelatedInfo } from './components/PointsRelatedInfo';
import { fetchMembershipData } from './slice';

const texts = Strings.MEMBERSHIP_SCREEN;

const uspPictures: Record<string, (() => number) | undefined> = {
  'coins-icon': ImageConst.msTarvCredits,
  'smily-icon': ImageConst.relaxedCancellation,
  'gifts-icon': ImageConst.freedomNights,
};

export default function MembershipScreen() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isLoading = useAppSelector(({ membershipReducer }) => membershipReducer.isLoading);
  const changes = useBookingChanges();

  useEffect(() => {
    dispatch(fetchMembershipData());
  }, [dispatch, isLoggedIn, changes]);

  return (
    <SafeAreaWrapper headerTitle={texts.SCREEN_TITLE} disableBottom>
      {isLoading ? (
        <View style={styles.waiting}>
          <LoadingSpinner size={LoaderSize.MEDIUM} />
        </View>
      ) : (
        <Landing isLoggedIn={isLoggedIn} />
      )}
    </SafeAreaWrapper>
  );
}

function Landing({ isLoggedIn }: { isLoggedIn: boolean }) {
  const { bottom } = useSafeAreaInsets();
  const { orvaneUsp, tiers, userData, pointsInfo } = useAppSelector(
    ({ membershipReducer }) => membershipReducer,
  );
  const loginSheet = useRef<SheetHandle>(null);
  const { title, subTitle } = userData.data;
  const ladder = (
    <PartBoundary key="ladder" of={tiers}>
      <MembershipTierList tierData={tiers} titleText={title} subTitleText={subTitle} />
    </PartBoundary>
  );
  const points = (
    <PartBoundary key="points" of={pointsInfo}>
      <PointsRelatedInfo infoArray={pointsInfo} />
    </PartBoundary>
  );

  function openMembership() {
    const { tierId = '', nextTierId = '', zezeVodode } = userData.data;
    const tier = tiers[tierId];
    Loyalty_Details({
      membership: tier?.tierName,
      next_membership: tiers[nextTierId]?.tierName,
      credits: zezeVodode,
      remaining_bookings: tier?.requiredToUpgradeBookings,
      remaining_credits: tier?.requiredToUpgradePoints,
    });
    NavigationService.navigate(SCREENS.ORVANE_MEMBER);
  }

  return (
    <>
      <ScrollView
        bounces={false}
        style={styles.page}
        contentContainerStyle={{ paddingBottom: bottom || DP._24 }}
      >
        <View style={styles.head}>
          <FImage
            source={ImageConst.membershipHeader()}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
          {orvaneUsp.map(({ key, value }) => (
            <View key={key} style={styles.usp}>
              <FImage source={uspPictures[key]?.()} width={DP._26} height={DP._26} />
              <FText weight={700} style={styles.uspText}>
                {value.toUpperCase()}
              </FText>
            </View>
          ))}
        </View>
        <View style={styles.band}>
          <View style={styles.circle}>
            <FImage source={ImageConst.orvaneIcon()} width={DP._32} height={DP._32} />
          </View>
          <View style={styles.bandTexts}>
            <FText weight={500} style={styles.invitation}>
              {texts.BECOME_A_MEMBER}
            </FText>
            <FText style={styles.benefit}>{texts.MEMBER_BENEFIT_INFO}</FText>
          </View>
        </View>
        {isLoggedIn ? [ladder, points] : [points, ladder]}
      </ScrollView>
      {isLoggedIn ? (
        <BottomBar onPress={openMembership}>{texts.VIEW_MEMBERSHIP}</BottomBar>
      ) : (
        <BottomBar
          name={`${texts.JOIN_NOW_FOR}${texts.FREE.trim()}, instead of ${texts.MEMBERSHIP_COST}`}
          onPress={() => loginSheet.current?.present()}
        >
          {texts.JOIN_NOW_FOR}
          <FText weight={700} style={styles.oldPrice}>
            {texts.MEMBERSHIP_COST}
          </FText>
          {texts.FREE}
        </BottomBar>
      )}
      <LoginSheet ref={loginSheet} title={Strings.LOGIN_SIGN_UP} />
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: Color.BACKGROUND },
  page: { flex: 1, backgroundColor: Color.BACKGROUND },
  head: {
    height: DP._200,
    justifyContent: 'center',
    gap: DP._16,
    paddingHorizontal: DP._24,
    // Visible if the header has no picture.
    backgroundColor: Color.THEME_BLUE,
  },
  usp: { flexDirection: 'row', alignItems: 'center', gap: DP._12 },
  uspText: { flexShrink: 1, fontSize: DP._14, color: Color.WHITE },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    padding: DP._16,
    backgroundColor: Color.THEME_BLUE,
  },
  circle: {
    width: DP._50,
    height: DP._50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DP._25,
    backgroundColor: Color.WHITE,
  },
  bandTexts: { flex: 1, gap: DP._4 },
  invitation: { fontSize: DP._16, color: Color.WHITE },
  benefit: { fontSize: DP._12, color: Color.WHITE },
  oldPrice: { textDecorationLine: 'line-through' },
});
