/*
 * Opens a bottom sheet in response to the store rather than to a press: first when a code has
 * passed its check, and again when the change has succeeded. The same sheet holds either the
 * question or the result, depending on isCreateSuccess. Pressing Yes dispatches the change, and
 * closing the sheet clears the checked code from the store.
 */
import { Button, FImage, FText, Separator } from '@tarvilo/ui-kit';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FBottomSheet, LoadingSpinner, type SheetHandle } from '#/core/components';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { forgetCheckedCode, initCreatePersonalizedCode } from '../../slice';
import { ShareReferralCode } from '../ShareReferralCode';

const texts = Strings.REFER_AND_EARN_SCREEN;

/**
 * Asks the guest to confirm a new code, and then shows the code. The sheet is not part of the text
 * field for the code, because the text field disappears after the change.
 */
export function CodeChangeSheet() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const { newCode, isCheckSuccess, isCreateSuccess } = useAppSelector(
    ({ referAndEarnReducer }) => referAndEarnReducer.personalizedReferralCode,
  );
  // A successful check counts only together with a code that is not empty, whereas a successful
  // change is enough by itself.
  const isWanted = (isCheckSuccess && !!newCode) || isCreateSuccess;
  // isCreateSuccess is listed although isWanted may stay true from the question to the result. Its
  // change runs the effect again, so a sheet that the guest closed during the request is presented
  // once more with the result.
  useEffect(() => {
    if (isWanted) sheet.current?.present();
  }, [isWanted, isCreateSuccess]);

  // The No button merely dismisses the sheet; forgetting the code is left to onDismiss. Where the
  // device has no bottom inset, the 0 falls through to the fixed padding.
  return (
    <FBottomSheet ref={sheet} onDismiss={() => dispatch(forgetCheckedCode())}>
      <View style={{ paddingBottom: bottom || DP._24 }}>
        {isCreateSuccess ? (
          <PRCSuccessSheet />
        ) : (
          <PRCConfirmationSheet onNoPress={() => sheet.current?.dismiss()} />
        )}
      </View>
    </FBottomSheet>
  );
}

/**
 * While the change is being made, No is disabled and a spinner replaces Yes, so a second press
 * cannot send the request twice. No code is passed to the action, which therefore has to work from
 * what the store holds.
 */
function PRCConfirmationSheet({ onNoPress }: { onNoPress: () => void }) {
  const dispatch = useAppDispatch();
  const isCreating = useAppSelector(
    ({ referAndEarnReducer }) => referAndEarnReducer.personalizedReferralCode.isCreating,
  );
  return (
    <View style={styles.confirmation}>
      <View style={styles.row}>
        <FImage source={ImageConst.codeChange()} width={DP._45} height={DP._45} />
        <View style={styles.texts}>
          <FText role="heading" weight={700} style={styles.heading}>
            {texts.ARE_YOU_SURE}
          </FText>
          <FText style={styles.small}>{texts.CODE_CHANGE_INFO}</FText>
        </View>
      </View>
      <FText>{texts.WANT_TO_CONTINUE}</FText>
      <View style={[styles.row, styles.buttons]}>
        <Button disabled={isCreating} style={[styles.button, styles.no]} onPress={onNoPress}>
          {Strings.NO}
        </Button>
        {isCreating ? (
          <View style={[styles.button, styles.waiting]}>
            <LoadingSpinner />
          </View>
        ) : (
          <Button style={styles.button} onPress={() => dispatch(initCreatePersonalizedCode())}>
            {Strings.YES}
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * The code drawn here comes from userSummary and not from newCode, so the summary must already
 * contain the new code when isCreateSuccess becomes true. With allowApiCall off, the sheet does
 * not request it.
 */
function PRCSuccessSheet() {
  return (
    <View style={styles.success}>
      <FText role="status" weight={700} style={styles.congratulation}>
        {texts.CODE_CHANGE_SUCCESS}
      </FText>
      <Separator />
      <ShareReferralCode allowApiCall={false} style={styles.share} />
      <FText style={[styles.small, styles.disclaimer]}>{texts.CODE_CHANGE_DISCLAIMER}</FText>
    </View>
  );
}

/**
 * Each button takes 40 per cent of the width: 160 each if match_width is 400, with the rest left
 * between them. The spinner's box shares this style, so the row keeps its shape when Yes gives way
 * to it.
 */
const styles = StyleSheet.create({
  confirmation: { gap: DP._16, paddingHorizontal: DP._16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._12 },
  texts: { flex: 1, gap: DP._2 },
  heading: { fontSize: DP._16 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  buttons: { justifyContent: 'space-between' },
  button: {
    width: DP.match_width / 2.5,
    minHeight: DP._44,
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: DP._22,
    borderColor: Color.YELLOW_F2,
  },
  no: { backgroundColor: Color.TRANSPARENT },
  waiting: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.THEME_YELLOW,
  },
  success: { gap: DP._12 },
  congratulation: { paddingHorizontal: DP._16, textAlign: 'center' },
  share: { borderTopWidth: 0, backgroundColor: Color.WHITE },
  disclaimer: { paddingHorizontal: DP._16 },
});
