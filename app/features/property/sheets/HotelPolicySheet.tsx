import { FText } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { selectHotelPolicies } from '#/state/property/selectors';
import { type HotelPolicy } from '#/state/property/types';
import { useAppSelector } from '#/state/store/hooks';
import { sheetStyles } from './sheetStyles';

export function HotelPolicySheet() {
  const {
    check_in: checkIn,
    check_out: checkOut,
    ...others
  } = useAppSelector(selectHotelPolicies) ?? {};
  return (
    <>
      <FText role="heading" weight={700} style={sheetStyles.title}>
        Hotel Policies
      </FText>
      <ScrollView style={sheetStyles.body}>
        <View style={styles.times}>
          <Time policy={checkIn} />
          <Time policy={checkOut} />
        </View>
        {Object.entries(others).map(([key, policy]) => (
          <Policy key={key} policy={policy} />
        ))}
      </ScrollView>
    </>
  );
}

function Time({ policy }: { policy?: HotelPolicy }) {
  if (!policy?.description) return null;
  return (
    <View style={styles.time}>
      <FText style={styles.text}>{policy.detailedTitle}</FText>
      <FText weight={700}>{policy.description}</FText>
    </View>
  );
}

function Policy({ policy: { detailedTitle, detailedDescription } }: { policy: HotelPolicy }) {
  if (!detailedTitle) return null;
  return (
    <View style={styles.policy}>
      <FText role="heading" weight={700}>
        {detailedTitle}
      </FText>
      {Array.isArray(detailedDescription) ? (
        detailedDescription.map(({ tag, description }, index) => (
          <Point key={index}>
            {!!tag && <FText weight={700} style={styles.text}>{`${tag} : `}</FText>}
            {description}
          </Point>
        ))
      ) : (
        <>
          {detailedDescription?.descriptionPoints?.map((point) => (
            <Point key={point}>{point}</Point>
          ))}
          {!!detailedDescription?.noShowpolicy && (
            <FText style={styles.text}>{detailedDescription.noShowpolicy}</FText>
          )}
        </>
      )}
    </View>
  );
}

const Point = ({ children }: PropsWithChildren) => (
  <View style={styles.point}>
    <FText style={styles.text}>•</FText>
    <FText style={[styles.text, styles.pointText]}>{children}</FText>
  </View>
);

const styles = StyleSheet.create({
  times: { flexDirection: 'row', gap: DP._20 },
  time: { gap: DP._4 },
  policy: { gap: DP._6, marginTop: DP._20 },
  point: { flexDirection: 'row', gap: DP._8 },
  text: { fontSize: DP._13, lineHeight: DP._18, color: Color.GREY_55 },
  pointText: { flexShrink: 1 },
});
