import { Button, FImage, FText, useAnnouncement } from '@tarvilo/ui-kit';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageConst } from '#/lib/images/imageConst';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { type PageError } from '#/state/app/slice';
import { store } from '#/state/store/storeRef';

interface CustomErrorProps {
  error: PageError;
  buttonText?: string;
  /** The button calls this function. Without it, the button repeats the failed action. */
  onPressButton?: () => void;
}

/**
 * Replaces a screen's content after an error. It tells the guest what went wrong, and has a button
 * to continue.
 */
export function CustomError({
  error: { errorTitle, errorMessage, isOffline, failedAction },
  buttonText = ERROR_MESSAGE.BTN_TRY_AGAIN,
  onPressButton,
}: CustomErrorProps) {
  const pictureSize = (useWindowDimensions().width * 2) / 3;
  const tryAgain = failedAction && (() => store.dispatch(failedAction));
  const onPress = onPressButton ?? tryAgain;
  useAnnouncement([errorTitle, errorMessage].filter(Boolean).join('\n'));

  return (
    <View style={styles.page}>
      <FImage
        source={isOffline ? ImageConst.noInternet() : ImageConst.generalErrorImage()}
        resizeMode="contain"
        width={pictureSize}
        height={pictureSize}
        style={styles.picture}
      />
      <View role="alert" style={styles.texts}>
        {!!errorTitle && (
          <FText weight={700} style={styles.text}>
            {errorTitle}
          </FText>
        )}
        {!!errorMessage && <FText style={styles.text}>{errorMessage}</FText>}
      </View>
      {onPress && (
        <Button textFont="medium" onPress={onPress} style={styles.button}>
          {buttonText}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: DP._16,
    backgroundColor: Color.WHITE,
  },
  picture: { maxWidth: '80%', marginTop: -DP._80, marginBottom: DP._24 },
  texts: { gap: DP._10 },
  text: { fontSize: DP._16, textAlign: 'center', color: Color.BLACK, opacity: 0.85 },
  button: { marginTop: DP._32, paddingHorizontal: DP._32 },
});
