/*
 * Keeps the text of the field in the store instead of in local state, so that the check and the
 * confirmation sheet work with the same code. Each keystroke passes through Utils.readCode before
 * it is stored, and the field then shows the stored result.
 */
import { FText, FTouchableOpacity, TextField } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '#/core/components';
import { Color, DP, Strings, Utils } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { initCheckPersonalizedCode, updateReferralCode } from '../../slice';
import { box } from '../refer/boxStyle';

const texts = Strings.REFER_AND_EARN_SCREEN;

/**
 * Passed to readCode with each change of the text, so pasted text goes through the same step as
 * typed text.
 */
const LONGEST = 8;

/** Lets the guest choose their own code. The server decides whether it is valid. */
export function PersonalizeReferralCode() {
  const dispatch = useAppDispatch();
  const { newCode, isChecking, checkCodeError } = useAppSelector(
    ({ referAndEarnReducer }) => referAndEarnReducer.personalizedReferralCode,
  );
  // Shared by the keyboard's submit key and the Done button. It passes no code, because
  // updateReferralCode has already put the latest text in the store.
  const check = () => dispatch(initCheckPersonalizedCode());
  return (
    <View style={[box, styles.editor]}>
      <FText role="heading" weight={700}>
        {texts.PERSONALIZE_REFERRAL_CODE}
      </FText>
      <FText style={styles.small}>{texts.WANT_A_QUIRKY_REFERRAL_CODE}</FText>
      <TextField
        value={newCode}
        placeholder={texts.PERSONALIZE_REFERRAL_CODE_PLACEHOLDER_TEXT}
        inputStyle={styles.field}
        autoComplete="off"
        error={!!checkCodeError}
        helperText={checkCodeError}
        onChangeText={(text) => dispatch(updateReferralCode(Utils.readCode(text, LONGEST)))}
        onSubmitEditing={check}
        rightIconStyle={styles.right}
        rightIcon={
          isChecking ? (
            <LoadingSpinner />
          ) : (
            <FTouchableOpacity accessibilityRole="button" hitSlop={12} onPress={check}>
              <FText weight={700} style={styles.done}>
                {texts.DONE}
              </FText>
            </FTouchableOpacity>
          )
        }
      />
    </View>
  );
}

/**
 * The minimum width keeps room for the icon when the spinner takes the place of the Done text.
 */
const styles = StyleSheet.create({
  editor: { gap: DP._8 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  // Small, because the hint is long.
  field: { fontSize: DP._12 },
  right: { minWidth: DP._45, alignItems: 'center', justifyContent: 'center' },
  done: { fontSize: DP._12, color: Color.DODGER_BLUE },
});
