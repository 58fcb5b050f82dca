import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner, type SheetHandle } from '#/core/components';
import { Color, DP, Utils } from '#/core/constants';
import { CONSTANTS, OfferType } from '#/state/property/constants';
import { selectCouponCode, selectOfferState } from '#/state/property/selectors';
import { couponUpdate } from '#/state/property/slice';
import { type PaymentOffer } from '#/state/property/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { TermsSheet } from './TermsSheet';

/** Shows an offer. The guest presses the card to apply the offer. */
export function OfferCard({ item }: { item: PaymentOffer }) {
  const { code, couponIconUrl, offerDescription, prepaidOnly, tncAvailable = true } = item;
  const { offerHeading, offerSubHeading } = item;
  const { error, manual, toBeOfferCode, type } = useAppSelector(selectOfferState);
  const terms = useRef<SheetHandle>(null);
  const isRefused = !!error && type === OfferType.COUPON && !manual && toBeOfferCode === code;
  const icon = !!couponIconUrl && (
    <FImage source={{ uri: couponIconUrl }} width={DP._20} height={DP._20} resizeMode="contain" />
  );

  return (
    <View>
      <View style={styles.card}>
        {code ? (
          <View style={styles.top}>
            <View style={styles.what}>
              <View style={styles.code}>
                {icon}
                <FText weight={500} style={styles.codeText}>
                  {(couponIconUrl ? '| ' : '') + code.toUpperCase()}
                </FText>
              </View>
              {prepaidOnly && <FText style={styles.badge}>Prepaid only</FText>}
            </View>
            <ApplyButton code={code} />
          </View>
        ) : (
          icon
        )}
        {!!offerHeading && <FText weight={500}>{Utils.removeHtmlTags(offerHeading)}</FText>}
        {!!offerSubHeading && (
          <FText style={styles.text}>{Utils.removeHtmlTags(offerSubHeading)}</FText>
        )}
        {!!offerDescription && (
          <FText style={styles.text}>{Utils.removeHtmlTags(offerDescription)}</FText>
        )}
        {tncAvailable && (
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`View T&C: ${code}`}
            hitSlop={10}
            onPress={() => terms.current?.present()}
            style={styles.terms}
          >
            <FText style={styles.link}>View T&C</FText>
          </FTouchableOpacity>
        )}
      </View>
      {isRefused && (
        <FText role="alert" style={styles.error}>
          {error}
        </FText>
      )}
      <TermsSheet ref={terms} offer={item} />
    </View>
  );
}

function ApplyButton({ code }: { code: string }) {
  const dispatch = useAppDispatch();
  const isApplied = useAppSelector(selectCouponCode) === code;
  const { loading, toBeOfferCode } = useAppSelector(selectOfferState);
  if (loading && toBeOfferCode === code) return <LoadingSpinner />;
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${isApplied ? 'Applied' : CONSTANTS.APPLY}: ${code}`}
      disabled={isApplied || loading}
      hitSlop={20}
      onPress={() => dispatch(couponUpdate({ code, type: OfferType.COUPON, userInput: false }))}
    >
      <FText
        weight={500}
        style={[styles.link, isApplied && styles.applied, loading && styles.waiting]}
      >
        {isApplied ? 'Applied' : CONSTANTS.APPLY}
      </FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: DP._8, padding: DP._16, borderRadius: DP._8, backgroundColor: Color.WHITE },
  top: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  /** `flexWrap` moves the badge below the code if large text leaves no room beside the code. */
  what: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: DP._8 },
  code: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._6,
    paddingVertical: DP._6,
    paddingHorizontal: DP._10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: DP._4,
    borderColor: Color.GREY_DASHED_BORDER,
  },
  codeText: { flexShrink: 1, color: Color.DARK_BLUE_GREY },
  badge: {
    overflow: 'hidden',
    paddingVertical: DP._4,
    paddingHorizontal: DP._8,
    borderRadius: DP._4,
    fontSize: DP._11,
    color: Color.GREY_55,
    backgroundColor: Color.LIGHT_YELLOW,
  },
  text: { fontSize: DP._12, lineHeight: DP._18, color: Color.GREY_55 },
  terms: { alignSelf: 'flex-start' },
  link: { color: Color.LINK },
  applied: { color: Color.DARK_SEAFOAM },
  waiting: { color: Color.GREY_A9 },
  error: { marginTop: DP._4, fontSize: DP._12, color: Color.DARK_RED },
});
