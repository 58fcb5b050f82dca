import { type Action } from '@reduxjs/toolkit';
import { Button, FImage, FText } from '@tarvilo/ui-kit';
import { type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ErrorImageType, type ErrorInfo, resetErrorInfo } from '#/state/app/slice';
import { ImageConst } from '#/lib/images/imageConst';
import { store } from '#/state/store/storeRef';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';

interface CustomErrorProps {
  error: Partial<ErrorInfo>;
  /** The way on from an error that has no action to try again. */
  onPressButton?: (event: GestureResponderEvent) => void;
}

/** Tells what went wrong, in the place of a screen's content, and offers a way on. */
export function CustomError({
  error: { errorTitle, errorMessage, errorImageType, buttonText, failedAction },
  onPressButton,
}: CustomErrorProps) {
  const pictureSize = (useWindowDimensions().width * 2) / 3;
  const isOffline = errorImageType === ErrorImageType.NO_INTERNET;

  function tryAgain(action: Action) {
    console.error('retryAction called', action);
    // The content has to be back before the action can fail once more.
    store.dispatch(resetErrorInfo());
    store.dispatch(action);
  }

  const onPress = failedAction ? () => tryAgain(failedAction) : onPressButton;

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
          {buttonText || ERROR_MESSAGE.BTN_TRY_AGAIN}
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
