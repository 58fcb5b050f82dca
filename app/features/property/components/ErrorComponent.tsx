import { Toast } from '@tarvilo/base';
import { Button, ConsumerComps, FImage, FText, useAnnouncement } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color, DP, ImageConst, Utils } from '#/core/constants';
import { NavigationService } from '#/core/navigation';
import { selectHelplineNumber } from '#/state/home/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';

interface ErrorComponentProps {
  handleCheckOutDatePress: () => void;
}

/** Covers the page after an error. The server's status decides what the guest can do next. */
export function ErrorComponent({ handleCheckOutDatePress }: ErrorComponentProps) {
  const { error, errorStatus, failedAction } = useAppSelector(
    ({ pdpReducer }) => pdpReducer.uiState,
  );
  const helpline = useAppSelector(selectHelplineNumber);
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();

  function callUs() {
    Toast.show('Call Customer Service');
    void Utils.openDialScreen(helpline);
  }

  function tryAgain() {
    if (failedAction) dispatch(failedAction);
  }

  const refusal = { title: 'Cannot proceed with this booking', text: error ?? '' };
  const failure = {
    title: 'Something went wrong!',
    text: 'This is a rare occurrence, please try again.',
  };
  const { title, text, label, onPress } =
    errorStatus === 416
      ? { ...refusal, label: 'Change Dates', onPress: handleCheckOutDatePress }
      : errorStatus === 417
        ? { ...refusal, label: 'Call Us', onPress: callUs }
        : { ...failure, label: 'Try Again', onPress: tryAgain };
  useAnnouncement(`${title}\n${text}`);

  return (
    <View style={[styles.layer, { paddingTop: top }]}>
      <ConsumerComps.StackHeader
        onBackClick={NavigationService.goBack}
        containerStyle={styles.header}
      />
      <View style={styles.center}>
        <View role="alert" style={styles.card}>
          <FImage source={ImageConst.popInfoIcon()} style={styles.sign} />
          <FText weight={700} style={styles.title}>
            {title}
          </FText>
          <FText style={styles.text}>{text}</FText>
          <Button activeOpacity={0.7} onPress={onPress} textFont="medium" style={styles.button}>
            {label}
          </Button>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  // Puts the back button of this header exactly over the back button of the page.
  header: { height: 66, paddingVertical: 0, backgroundColor: Color.TRANSPARENT },
  // The margin balances the header above, so that the card is in the middle of the page.
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', marginBottom: DP._56 },
  card: {
    alignItems: 'center',
    gap: DP._12,
    width: '80%',
    padding: DP._24,
    borderRadius: DP._12,
    backgroundColor: Color.WHITE,
  },
  sign: { width: 50, height: 50 },
  title: { fontSize: DP._16, textAlign: 'center', color: Color.DARK_BLUE_GREY },
  text: { lineHeight: DP._20, textAlign: 'center', color: Color.GREY_55 },
  button: { alignSelf: 'stretch', marginTop: DP._8 },
});
