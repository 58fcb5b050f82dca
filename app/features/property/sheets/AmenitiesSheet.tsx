import { FText, Glyph } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import { selectAmenityList } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { sheetStyles } from './sheetStyles';

export function AmenitiesSheet() {
  const amenities = useAppSelector(selectAmenityList);
  return (
    <>
      <FText role="heading" weight={700} style={sheetStyles.title}>
        {CONSTANTS.AMENITIES}
      </FText>
      <ScrollView showsVerticalScrollIndicator={false} style={sheetStyles.body}>
        <View style={styles.grid}>
          {amenities?.map(({ text }) => (
            <View key={text} style={styles.cell}>
              <Glyph name="check" size={18} color={Color.BLACK} />
              <FText style={styles.text}>{text}</FText>
            </View>
          ))}
        </View>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._8,
    width: '50%',
    paddingVertical: DP._8,
    paddingRight: DP._8,
  },
  text: { flexShrink: 1 },
});
