/*
 * Reads the guest's summary from the store, requests it if it is missing and allowed, and draws
 * the code with two actions. Copying goes through the clipboard service and sharing through the
 * system's share sheet, with a message that the summary may supply. Until a summary exists,
 * nothing is drawn.
 */
import { Toast } from '@tarvilo/base';
import { Button, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, DP, Strings } from '#/core/constants';
import { copyText } from '#/lib/services/copyText';
import { shareText } from '#/lib/services/shareSheet';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { SHARE_REFERRAL_CODE_TITLE } from '../constants';
import { getUserReferralSummary, initReferralShare } from '../slice';

const texts = Strings.REFER_AND_EARN_SCREEN;

interface ShareReferralCodeProps {
  /** True if this component may request the code from the server. */
  allowApiCall: boolean;
  /**
   * Applied after the bar's own style, so the caller's values win. The success sheet uses this to
   * drop the top border and the blue background.
   */
  style?: StyleProp<ViewStyle>;
}

/** The guest's own code, with buttons to copy and share it. */
export function ShareReferralCode({ allowApiCall, style }: ShareReferralCodeProps) {
  const dispatch = useAppDispatch();
  const userSummary = useAppSelector(({ referAndEarnReducer }) => referAndEarnReducer.userSummary);

  // Once the summary arrives, the effect runs again and does nothing. If it stays unset, the
  // dependencies do not change, so this mounted component does not keep asking.
  useEffect(() => {
    if (!userSummary && allowApiCall) dispatch(getUserReferralSummary());
  }, [dispatch, userSummary, allowApiCall]);

  // This return has to stay below the hooks, because React needs the same hooks in each render.
  if (!userSummary) return null;
  const { referralCode = '', socialSharingContent } = userSummary;

  // The message appears only if copyText reports success, so the guest is not told about a copy
  // that did not happen.
  async function copyCode() {
    if (await copyText(referralCode)) Toast.show(texts.CODE_COPIED_TO_CLIPBOARD);
  }

  // The share is recorded as soon as the button is pressed, whether or not the guest completes it.
  // If the summary brings no default content, the message is the bare code and the title is empty;
  // an empty body from the server would be kept, since defaults replace just undefined.
  function shareCode() {
    dispatch(initReferralShare());
    const { title = '', body = referralCode } = socialSharingContent?.default ?? {};
    void shareText({ title, message: body });
  }

  return (
    <View style={[styles.bar, style]}>
      <FText weight={700}>{SHARE_REFERRAL_CODE_TITLE}</FText>
      <View style={styles.row}>
        <View style={styles.box}>
          <FText weight={700} selectable numberOfLines={1} style={styles.code}>
            {referralCode}
          </FText>
          <FTouchableOpacity accessibilityRole="button" hitSlop={12} onPress={copyCode}>
            <FText style={styles.copy}>{texts.TAP_TO_COPY}</FText>
          </FTouchableOpacity>
        </View>
        <Button textFont="bold" style={styles.share} onPress={shareCode}>
          {texts.SHARE_CODE}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: DP._100,
    justifyContent: 'center',
    gap: DP._10,
    paddingVertical: DP._8,
    paddingHorizontal: DP._16,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_D8,
    backgroundColor: Color.LIGHT_BLUE,
  },
  row: { flexDirection: 'row', gap: DP._10 },
  box: {
    flex: 1,
    minHeight: DP._45,
    // Wraps, because with large text the code does not fit beside the hint.
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: DP._8,
    paddingVertical: DP._4,
    paddingHorizontal: DP._12,
    borderWidth: 1,
    borderRadius: DP._2,
    borderColor: Color.GREY_D8,
    backgroundColor: Color.WHITE,
  },
  code: { flexGrow: 1, fontSize: DP._16 },
  copy: { fontSize: DP._12, color: Color.GREY_75 },
  share: { minWidth: DP._112, minHeight: DP._45, paddingHorizontal: DP._12, borderRadius: 0 },
});
