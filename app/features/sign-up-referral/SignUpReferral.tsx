/*
 * Shows the invitation behind a link and lets its reader claim it. The code from the route goes
 * out in an action, and the invitation comes back through `signUpReferralReducer`, which also
 * decides between the spinner and the offer. One button serves two cases: a signed-in guest sends
 * the claim, while anyone else gets the login sheet with the invitation's code passed in. After a
 * sign-in that began here, the page replaces itself with the page of the referral programme.
 */
import { Button, FImage, FText, Separator, StackHeader } from '@tarvilo/ui-kit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  LoaderSize,
  LoadingSpinner,
  LoginSheet,
  SafeAreaWrapper,
  type SheetHandle,
} from '#/core/components';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { decodeLinkValue } from '#/core/navigation/decodeLinkValue';
import { useOwnRoute } from '#/core/navigation/useOwnRoute';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { type InviteDetails } from './api';
import { callCreateReferralStart, fetchInviteDetailsStart, leaveInvitation } from './slice';

const texts = Strings.referralScreen;

/**
 * Time in milliseconds between the sign-in and the change of page.
 */
const SHEET_CLOSING_MS = 500;

/** The page of a friend's invitation. A guest who signs up here does so with the friend's code. */
export default function SignUpReferral() {
  const dispatch = useAppDispatch();
  const { referralCode } = useRouteParams<'ReferralSignUp'>();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  // `isLoading` is already true in the initial state, so the first render shows the spinner even
  // though the effect below has not asked for the invitation yet.
  const { isLoading, inviteDetails } = useAppSelector(
    ({ signUpReferralReducer }) => signUpReferralReducer,
  );
  const loginSheet = useRef<SheetHandle>(null);
  // Tells a sign-in that began with the button here from a login that existed before. Without it,
  // a member who opens the link would be sent away after half a second, before they could press
  // Continue.
  const [hasAskedToSignIn, setHasAskedToSignIn] = useState(false);

  useEffect(() => {
    // Keep plus signs: they mean a space only in a query, but this code comes from a path.
    dispatch(fetchInviteDetailsStart(decodeLinkValue(referralCode.replaceAll('+', '%2B'))));
    return () => {
      // Runs on unmount, and also before the effect runs again for another code. The old
      // invitation is therefore reset before the next request starts, not after it.
      dispatch(leaveInvitation());
    };
  }, [dispatch, referralCode]);

  const { replace } = useOwnRoute();
  // An effect event sees the latest `replace` without being a dependency of the effect below, so a
  // render during the wait does not start the timer again.
  const openReferAndEarn = useEffectEvent(() => replace(SCREENS.REFER_AND_EARN));
  useEffect(() => {
    // The press sets `hasAskedToSignIn` while `isLoggedIn` is still false, so nothing happens yet.
    // The login then changes `isLoggedIn`, the effect runs again and the timer starts.
    if (!isLoggedIn || !hasAskedToSignIn) return;
    const timer = setTimeout(() => openReferAndEarn(), SHEET_CLOSING_MS);
    // If the page unmounts during the wait, the navigation is cancelled with it.
    return () => clearTimeout(timer);
  }, [isLoggedIn, hasAskedToSignIn]);

  function accept() {
    if (isLoggedIn) {
      // The claim uses the code of the loaded invitation, not the one from the route. It is filled
      // in by then, because the button appears only after `isLoading` has become false.
      dispatch(callCreateReferralStart(inviteDetails.referralCode));
      return;
    }
    setHasAskedToSignIn(true);
    loginSheet.current?.present();
  }

  return (
    <SafeAreaWrapper
      barBackgroundColor={Color.LIGHT_SKY_BLUE_TRANSPARENCY}
      barStyle="dark-content"
      header={<InvitationHeader />}
      style={styles.page}
    >
      {isLoading ? (
        <View style={styles.waiting}>
          <LoadingSpinner size={LoaderSize.LARGE} />
        </View>
      ) : (
        <Offer {...inviteDetails} isLoggedIn={isLoggedIn} accept={accept} />
      )}
      <LoginSheet
        ref={loginSheet}
        title={texts.LOGIN_SIGN_IN}
        initialReferralCode={inviteDetails.referralCode}
      />
    </SafeAreaWrapper>
  );
}

/** In browsers, this header is the only way from an invitation to the rest of the app. */
const InvitationHeader = () => (
  <StackHeader
    iconColor={Color.THEME_BLUE}
    onBackClick={NavigationService.goBack}
    rightView={
      <FImage
        source={ImageConst.tarvLogo()}
        resizeMode="contain"
        accessibilityLabel="Tarvilo"
        style={styles.logo}
      />
    }
    containerStyle={styles.header}
  />
);

interface OfferProps extends InviteDetails {
  isLoggedIn: boolean;
  accept: () => void;
}

/**
 * Draws the loaded invitation and keeps no state. Here `isLoggedIn` affects only the wording; the
 * choice between claiming and signing in is made in `accept`.
 */
function Offer({ name, discount, detailsTitle, details, isLoggedIn, accept }: OfferProps) {
  return (
    <ScrollView>
      <View style={styles.band}>
        <FImage source={ImageConst.giftReferralSignUp()} width={DP._150} height={DP._150} />
        <FText style={styles.centred}>{texts.getDiscountText(name)}</FText>
        <FText role="heading" weight={700} style={styles.discount}>
          {texts.getDiscountAmountText(discount)}
        </FText>
      </View>
      <View style={styles.column}>
        <FText weight={700}>{detailsTitle}</FText>
        {details.map((line, index) => (
          <View key={index} style={styles.line}>
            <FImage source={ImageConst.blueCheckIcon()} width={DP._16} height={DP._16} />
            <FText style={styles.lineText}>{line}</FText>
          </View>
        ))}
        <Separator style={styles.rule} />
        {!isLoggedIn && <FText style={styles.centred}>{texts.SIGN_NOW}</FText>}
        <FText weight={700} style={styles.claim}>
          {texts.getClaimText(isLoggedIn, discount)}
        </FText>
        <Button textFont="bold" onPress={accept}>
          {isLoggedIn ? texts.CONTINUE : texts.SIGN_UP}
        </Button>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Color.WHITE },
  header: { gap: DP._12, backgroundColor: Color.LIGHT_SKY_BLUE_TRANSPARENCY },
  logo: { width: DP._100, height: DP._32 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  band: {
    alignItems: 'center',
    gap: DP._12,
    padding: DP._16,
    paddingBottom: DP._32,
    backgroundColor: Color.LIGHT_SKY_BLUE_TRANSPARENCY,
  },
  centred: { textAlign: 'center' },
  discount: { fontSize: DP._24 },
  column: { gap: DP._12, padding: DP._16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  lineText: { flex: 1 },
  rule: { marginTop: DP._28 },
  claim: { fontSize: DP._20, textAlign: 'center', color: Color.THEME_BLUE },
});
