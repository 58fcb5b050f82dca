import { StyleSheet, View } from 'react-native';
import { Color } from '#/lib/theme/color';
import { useAppSelector } from '#/state/store/hooks';
import { DialogName } from '../components/DialogName';
import { LoaderSize, LoadingSpinner } from '../components/LoadingSpinner';
import { useBackControl } from '../components/useBackControl';

/**
 * Covers the app while the guest has to wait. The back button still works, except during a payment.
 */
export function LoadingCover() {
  useBackControl(
    () => {},
    useAppSelector(({ appReducer }) => appReducer.isPaying),
  );
  return (
    <View testID="full-screen-loader" role="dialog" aria-modal style={styles.cover}>
      <DialogName name="Please wait" />
      <LoadingSpinner size={LoaderSize.LARGE} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.GREY_97_SHADOW,
  },
});
