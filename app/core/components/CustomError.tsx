import { Toast } from '@tarvilo/base';
import { Button, FImage, FText } from '@tarvilo/ui-kit';
import { type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ErrorImageType, type ErrorInfo, resetErrorInfo } from '#/state/app/slice';
import { ImageConst } from '#/lib/images/imageConst';
import { useAppSelector } from '#/state/store/hooks';
import { store } from '#/state/store/storeRef';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';

interface CustomErrorProps {
  error: Partial<ErrorInfo>;
  /** Stands on the button when the error brings no text of its own. */
  actionButtonLabel?: string;
  /** Takes the place of trying again. */
  onPressButton?: (event: GestureResponderEvent) => void;
}

/** Tells what went wrong, in the place of a screen's content, and offers a way on. */
export function CustomError({
  error: { errorTitle, errorMessage, errorImageType, buttonText, failedAction },
  actionButtonLabel = ERROR_MESSAGE.BTN_TRY_AGAIN,
  onPressButton,
}: CustomErrorProps) {
  const keptAction = useAppSelector(({ appReducer }) => appReducer.retryAbleAction);
  const action = failedAction ?? keptAction;
  const pictureSize = (useWindowDimensions().width * 2) / 3;
  const isOffline = errorImageType === ErrorImageType.NO_INTERNET;

  function tryAgain() {
    if (!action) {
      Toast.show(ERROR_MESSAGE.TRY_AGAIN_LATER, true);
      return;
    }
    console.error('retryAction called', action);
    // The content has to be back before the action can fail once more.
    store.dispatch(resetErrorInfo());
    store.dispatch(action);
  }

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
      {(action || !!buttonText) && (
        <Button textFont="medium" onPress={onPressButton ?? tryAgain} style={styles.button}>
          {buttonText || actionButtonLabel}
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
