import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Util } from '@tarvilo/base';
import { ConsumerComps, FImage, FSwitch, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BannerPress, LogOutProfileCta, ProfileLoginClick } from '#/core/analytics/profileEvents';
import { FBottomSheet, LoginSheet, SafeAreaWrapper, type SheetHandle } from '#/core/components';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { getLoyaltyColor } from '#/state/profile/constants';
import {
  selectIsLoading,
  selectIsLoggedIn,
  selectIsProfileDataFetched,
  selectUserData,
} from '#/state/profile/selectors';
import { getProfileLandingData, getUserDetail, optWhatsApp } from '#/state/profile/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { GuestBanner } from './components/GuestBanner';
import { head, headPicture } from './components/headStyle';
import { LogoutSheet } from './components/LogoutSheet';
import { ProfileEntryPointGrid } from './components/ProfileEntryPointGrid';
import { ProfileLoader } from './components/ProfileLoader';
import { UserBanner } from './components/UserBanner';

const texts = Strings.PROFILE_SCREEN;

const TAB_OPENING_MS = 800;

export default function ProfileScreen() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isFetched = useAppSelector(selectIsProfileDataFetched);
  const isLoading = useAppSelector(selectIsLoading);
  const isKnown = useAppSelector(({ profileReducer: { entryPoints, userData } }) =>
    isLoggedIn ? !!userData.mobile : entryPoints.length > 0,
  );
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFetched || !isFocused) return;
    dispatch(isLoggedIn ? getUserDetail() : getProfileLandingData());
  }, [dispatch, isFetched, isFocused, isLoggedIn]);

  return (
    // The key changes when the guest signs in or out. React then mounts this wrapper again, so that
    // an old error about the profile disappears.
    <SafeAreaWrapper key={String(isLoggedIn)} disableTop disableBottom>
      {isLoading && !isKnown ? <ProfileLoader /> : <Profile />}
    </SafeAreaWrapper>
  );
}

function Profile() {
  const { top } = useSafeAreaInsets();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const userData = useAppSelector(selectUserData);
  const { membershipTier, membershipBenefits } = userData;
  const loginSheet = useRef<SheetHandle>(null);
  const logoutSheet = useRef<SheetHandle>(null);
  const askToSignIn = () => loginSheet.current?.present();
  const { openLoginSheet } = useRouteParams<'Profile'>() ?? {};
  const navigation = useNavigation();

  // A link opens the sheet only once. Otherwise the sheet would open again when the guest signs out
  // later.
  useEffect(() => {
    if (!openLoginSheet) return;
    const pause = isLoggedIn ? 0 : TAB_OPENING_MS;
    const timer = setTimeout(() => {
      navigation.setParams({ openLoginSheet: false });
      // The guest may have opened another page meanwhile.
      if (!isLoggedIn && navigation.isFocused()) loginSheet.current?.present();
    }, pause);
    return () => clearTimeout(timer);
  }, [openLoginSheet, isLoggedIn, navigation]);

  return (
    <>
      <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
        <View
          style={[
            head,
            { paddingTop: top + DP._24, backgroundColor: getLoyaltyColor(membershipTier) },
          ]}
        >
          <FImage source={ImageConst.tarvCreditsBanner()} style={headPicture} />
          <FText role="heading" aria-level={1} weight={700} style={styles.title}>
            {isLoggedIn ? membershipTier : texts.HI_THERE}
          </FText>
          <FText style={styles.subTitle}>
            {isLoggedIn && membershipTier ? texts.ORVANE_MEMBERSHIP : texts.WELCOME_BACK}
          </FText>
        </View>
        <View style={styles.column}>
          {isLoggedIn ? (
            <UserBanner data={userData} />
          ) : (
            <GuestBanner
              membershipBenefits={membershipBenefits}
              onLoginPress={() => {
                ProfileLoginClick({
                  category: 'User Profile',
                  action: 'Login / Sign Up CTA Clicked',
                });
                askToSignIn();
              }}
            />
          )}
          <ProfileEntryPointGrid askToSignIn={askToSignIn} />
          <RateUs />
          {isLoggedIn && (
            <>
              <WhatsAppSwitch />
              <FTouchableOpacity
                accessibilityRole="button"
                style={styles.logout}
                onPress={() => {
                  LogOutProfileCta();
                  logoutSheet.current?.present();
                }}
              >
                <FText weight={700} style={styles.logoutText}>
                  {texts.LOGOUT}
                </FText>
              </FTouchableOpacity>
            </>
          )}
        </View>
      </ScrollView>
      <LoginSheet ref={loginSheet} title={texts.LOGIN_SHEET_TITLE} />
      <FBottomSheet ref={logoutSheet}>
        <LogoutSheet close={() => logoutSheet.current?.dismiss()} />
      </FBottomSheet>
    </>
  );
}

function RateUs() {
  const { rateUsBanner } = useAppSelector(selectUserData);
  if (!rateUsBanner) return null;
  return (
    <ConsumerComps.RenderBanner
      data={{ img: rateUsBanner, fullWidth: true, action: { actionTitle: 'Rate the app' } }}
      onBannerPress={() => {
        BannerPress({ args: { category: 'User Profile', action: 'Rate Our App Clicked' } });
        Util.openAppReviewsOnStore(Strings.AppStoreReviewUrl, Strings.PlayStoreReviewUrl);
      }}
    />
  );
}

/** The switch changes at once. It changes back if the server refuses the request. */
function WhatsAppSwitch() {
  const dispatch = useAppDispatch();
  const { whatsAppStatus } = useAppSelector(selectUserData);
  if (!whatsAppStatus?.enabled) return null;
  return (
    <View style={styles.whatsApp}>
      <FImage source={ImageConst.whatsAppLogo()} width={DP._30} height={DP._30} />
      <FText style={styles.whatsAppText}>{texts.GET_UPDATES_ON_WHATSAPP}</FText>
      <FSwitch
        accessibilityLabel={texts.GET_UPDATES_ON_WHATSAPP}
        value={whatsAppStatus.optIn}
        onChange={(optIn) => dispatch(optWhatsApp(optIn))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BACKGROUND },
  content: { paddingBottom: DP._24 },
  title: { fontSize: DP._24, color: Color.WHITE },
  subTitle: { fontSize: DP._14, color: Color.WHITE },
  column: { gap: DP._16, marginTop: -DP._50, paddingHorizontal: DP._16 },
  whatsApp: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    padding: DP._16,
    borderRadius: DP._8,
    backgroundColor: Color.WHITE,
  },
  whatsAppText: { flex: 1 },
  logout: { alignSelf: 'center', padding: DP._8 },
  logoutText: { color: Color.DODGER_BLUE },
});
