import { FImage, FText, FTouchableOpacity, SafeAreaHOC, Separator } from '@tarvilo/ui-kit';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { ImageConst } from '#/lib/images/imageConst';
import { appConstants } from '#/lib/texts/appConstants';
import { SINGLE_IMAGE_WALKTHROUGH } from '#/lib/texts/literals/singleImageWalkthrough';
import { Color } from '#/lib/theme/color';
import { updateHasSeenWalkthrough } from '#/state/app/slice';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { SkipToHomeClicked } from '../analytics/appEvents';
import { LoginView } from '../sign-in/LoginView';

/** The walkthrough: what new guests see until they sign in or skip it. */
export function SingleImageWalkThrough() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const [isOtpView, setIsOtpView] = useState(false);
  const pictureHeight = usePictureHeight();

  function finish() {
    SkipToHomeClicked({
      action: 'Skip to home clicked',
      label: isOtpView ? 'Verify OTP' : 'Phone Number',
    });
    dispatch(updateHasSeenWalkthrough());
  }

  const finishOnSignIn = useEffectEvent(finish);
  useEffect(() => {
    if (isLoggedIn) finishOnSignIn();
  }, [isLoggedIn]);

  return (
    <SafeAreaHOC barStyle="dark-content" barBackgroundColor={Color.WHITE}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <FTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          hitSlop={16}
          onPress={finish}
          style={styles.skip}
        >
          <FText type="medium" style={styles.skipText}>
            {SINGLE_IMAGE_WALKTHROUGH.SKIP}
          </FText>
        </FTouchableOpacity>
        <Animated.View style={{ height: pictureHeight }}>
          <FImage source={ImageConst.onboardingImg()} resizeMode="contain" style={styles.picture} />
        </Animated.View>
        <FText role="heading" type="medium" style={styles.title}>
          {SINGLE_IMAGE_WALKTHROUGH.GET_AMOUNT_BY_SIGN_UP(appConstants.SignUpRewardAmount)}
        </FText>
        <Separator style={styles.line} />
        <LoginView
          showHeader={false}
          showBackButton={false}
          isReferralEnable={false}
          heading=""
          subHeading=""
          buttonLabel=""
          setIsOtpView={setIsOtpView}
        />
      </KeyboardAvoidingView>
    </SafeAreaHOC>
  );
}

const FULL_HEIGHT = 150;
const SMALL_HEIGHT = 50;

/**
 * Shrinks the picture while the keyboard is open. Browsers do not report that the keyboard is open,
 * but their window gets lower.
 */
function usePictureHeight() {
  const [height] = useState(() => new Animated.Value(FULL_HEIGHT));
  const isWindowLow = useWindowDimensions().height < 560;

  useEffect(() => {
    const resize = (toValue: number) => () =>
      Animated.timing(height, { toValue, duration: 300, useNativeDriver: false }).start();
    const listeners = [
      Keyboard.addListener('keyboardDidShow', resize(SMALL_HEIGHT)),
      Keyboard.addListener('keyboardDidHide', resize(FULL_HEIGHT)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [height]);

  return isWindowLow ? SMALL_HEIGHT : height;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  skip: { alignSelf: 'flex-end', margin: 16 },
  skipText: { fontSize: 14, color: Color.BLUE_03 },
  picture: { width: '100%', height: '100%' },
  title: { marginVertical: 16, fontSize: 18, textAlign: 'center' },
  line: { marginBottom: 24 },
});
