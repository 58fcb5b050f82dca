import { Button, FText } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/booking/constants';
import { type BookingDetail } from '#/state/booking/types';

interface CancellationPolicyProps {
  policy: BookingDetail['cancellationPolices'];
  closeModal: () => void;
}

export function CancellationPolicy({ policy, closeModal }: CancellationPolicyProps) {
  return (
    <>
      <ScrollView style={styles.policy}>
        <FText role="heading" type="bold" style={styles.title}>
          {policy?.title}
        </FText>
        {policy?.description?.map((text, index) => (
          <View key={index} style={styles.row}>
            <View style={styles.dot} />
            <FText style={styles.text}>{text}</FText>
          </View>
        ))}
        {!!policy?.noShowPolicy && <FText style={styles.noShow}>{policy.noShowPolicy}</FText>}
      </ScrollView>
      <Button textFont="bold" onPress={closeModal} style={styles.button}>
        {CONSTANTS.OK}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  policy: { flexGrow: 0, paddingHorizontal: DP._16 },
  title: { marginBottom: DP._12, fontSize: DP._16, color: Color.BLACK },
  row: { flexDirection: 'row', gap: DP._8, marginBottom: DP._8 },
  dot: {
    width: DP._5,
    height: DP._5,
    marginTop: DP._8,
    borderRadius: DP._5,
    backgroundColor: Color.BLACK,
  },
  text: { flex: 1, lineHeight: DP._20 },
  noShow: { marginTop: DP._8, lineHeight: DP._20 },
  button: { marginTop: DP._16, marginHorizontal: DP._16 },
});
