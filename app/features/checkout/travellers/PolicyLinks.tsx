import { FText } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { PdpPolicyLinksClicked } from '#/core/analytics/bookingEvents';
import { Color, DP, Strings } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { Urls } from '#/lib/api/urls';
import { selectIsBookable, selectPropertyId } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';

const { TRAVELLER_DETAILS: texts } = Strings.PDP_SCREEN;
const titles = Strings.HELP_AND_SUPPORT_SCREEN;

/** Links to the terms that the guest accepts by booking. Hidden if nothing can be booked. */
export function PolicyLinks() {
  const propertyId = useAppSelector(selectPropertyId);
  const isBookable = useAppSelector(selectIsBookable);
  if (!isBookable) return null;

  const link = (text: string, url: string, title: string) => (
    <FText
      role="link"
      style={styles.link}
      onPress={() => {
        PdpPolicyLinksClicked({ action: 'Policy Links Clicked', label: `PID:${propertyId}` });
        NavigationService.navigate(SCREENS.WEB_VIEW, { url, title });
      }}
    >
      {text}
    </FText>
  );

  return (
    <FText style={styles.line}>
      {texts.BY_PROCEEDING_YOU_AGREE}
      {link(texts.TERM_AND_CONDITION, Urls.termsAndConditions, titles.TERMS_AND_CONDITIONS)}
      {link(texts.PRIMARY_POLICY, Urls.privacyPolicy, titles.PRIVACY_POLICY)}
      {texts.AND_SYMBOL}
      {link(texts.CANCELLATION_POLICY, Urls.cancellationPolicy, titles.CANCELLATION_POLICY)}
    </FText>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: DP._12, lineHeight: DP._18, textAlign: 'center', color: Color.GREY_75 },
  link: { color: Color.DODGER_BLUE },
});
