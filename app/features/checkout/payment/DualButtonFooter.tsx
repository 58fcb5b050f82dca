import { Button, FText, LoadingPlaceholder } from '@tarvilo/ui-kit';
import { Animated, Keyboard, StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FBottomSheet } from '#/core/components';
import { Color, Utils } from '#/core/constants';
import {
  selectPaymentMode,
  selectShowPriceLoader,
  selectTotalNightCount,
  selectTotalOccupancy,
  selectTotalRoomCount,
} from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { CouponTextContainer } from './CouponTextContainer';
import { ModeSheet } from './ModeSheet';
import { OtpVerify } from './OtpVerify';
import { PaymentButton } from './PaymentButton';
import { usePaymentChoice } from './usePaymentChoice';

const { getPluralText } = Utils;

export interface DualButtonFooterProps {
  /** Scrolls to the rooms. */
  handleScrollTo: () => void;
  /** Scrolls to the traveller details that are missing. */
  handleScrollToTraveller: () => void;
  /**
   * Vertical offset of the footer. At first, the footer is hidden below the lower edge of the page.
   */
  visibility: Animated.Value;
  /** Called when the height of the footer changes, for example because of longer texts. */
  onLayout?: ViewProps['onLayout'];
  onFocus?: ViewProps['onFocus'];
}

/** The footer of a hotel's page: a summary of the stay, and a button for each way to pay. */
export default function DualButtonFooter({
  handleScrollTo,
  handleScrollToTraveller,
  visibility,
  onLayout,
  onFocus,
}: DualButtonFooterProps) {
  const adults = useAppSelector(selectTotalOccupancy) ?? 0;
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View
      // Text fields are checked on blur. `Keyboard.dismiss` takes the focus from the field before
      // the press ends, so that the button knows the errors.
      onTouchStart={Keyboard.dismiss}
      onLayout={onLayout}
      onFocus={onFocus}
      style={[styles.footer, { transform: [{ translateY: visibility }] }]}
    >
      {adults < 1 ? (
        <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>
          <Button textFont="bold" textStyle={styles.selectText} onPress={handleScrollTo}>
            Select Room
          </Button>
        </View>
      ) : (
        <PaymentBlock adults={adults} handleScrollToTraveller={handleScrollToTraveller} />
      )}
    </Animated.View>
  );
}

interface PaymentBlockProps extends Pick<DualButtonFooterProps, 'handleScrollToTraveller'> {
  adults: number;
}

function PaymentBlock({ adults, handleScrollToTraveller }: PaymentBlockProps) {
  const modes = useAppSelector(selectPaymentMode) ?? [];
  const isPricing = useAppSelector(selectShowPriceLoader);
  const otpError = useAppSelector(({ pdpReducer }) => pdpReducer.uiState.otpError);
  const { bottom } = useSafeAreaInsets();
  const { sheet, ...choice } = usePaymentChoice(modes, handleScrollToTraveller);
  const convenienceFee =
    modes.findLast((mode) => mode.convenienceFeeAmount > 0)?.convenienceFeeAmount ?? 0;

  return (
    <>
      <CouponTextContainer
        visible={modes.some(({ enable }) => !enable)}
        animate={choice.isPulsing}
      />
      <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>
        {isPricing ? (
          <LoadingPlaceholder
            width={220}
            height={16}
            radius={4}
            style={[styles.stay, styles.loading]}
          />
        ) : (
          <StaySummary adults={adults} />
        )}
        <View style={[styles.buttons, modes.length > 2 && styles.narrow]}>
          {modes.map((mode) => (
            <PaymentButton
              key={`${mode.type} ${mode.id}`}
              mode={mode}
              isSingle={modes.length === 1}
              isPricing={isPricing}
              convenienceFee={convenienceFee}
              onPress={() => choice.press(mode)}
            />
          ))}
        </View>
      </View>
      <FBottomSheet ref={sheet} onDismiss={choice.onDismiss}>
        {choice.asksForPassword ? (
          <OtpVerify
            errMessage={otpError}
            resendOtp={() => choice.confirm()}
            conformBooking={choice.confirm}
          />
        ) : (
          choice.selected &&
          choice.other && (
            <ModeSheet
              selected={choice.selected}
              other={choice.other}
              convenienceFee={convenienceFee}
              onPressSelected={choice.takeSelected}
              onPressOther={choice.takeOther}
            />
          )
        )}
      </FBottomSheet>
    </>
  );
}

function StaySummary({ adults }: { adults: number }) {
  const rooms = useAppSelector(selectTotalRoomCount) ?? 0;
  const nights = useAppSelector(selectTotalNightCount) ?? 0;
  // The number of rooms comes with the price, so show nothing until the price has loaded.
  if (rooms === 0) return null;
  const stay = [
    getPluralText(rooms, 'Room', false, true),
    `(${getPluralText(adults, 'Adult', false, true)})`,
    'for',
    getPluralText(nights, 'Night', false, true),
  ];
  return <FText style={[styles.stay, styles.stayText]}>{stay.join(' ')}</FText>;
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -100,
    backgroundColor: Color.WHITE,
    ...Utils.shadowObj,
  },
  bar: { paddingTop: 12, paddingHorizontal: 16, backgroundColor: Color.RUDA_ZADOD_EZAR },
  selectText: { fontSize: 16, color: Color.BLACK },
  stay: { marginBottom: 3 },
  stayText: { fontSize: 14, lineHeight: 16, color: Color.WHITE },
  // The minimum height leaves room for the tags on the upper edges of the buttons.
  buttons: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, minHeight: 67 },
  narrow: { gap: 8 },
  loading: { opacity: 0.3 },
});
