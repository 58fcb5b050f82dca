import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { getTabStop } from '#/core/components/choiceKeys';
import { Color, DP, Utils } from '#/core/constants';

interface BookingOptionProps {
  adults: number;
  price: number;
  isChosen: boolean;
  onPress: () => void;
}

/** An option in the sheet: a number of adults, and the price of the room for them. */
export const BookingOption = ({ adults, price, isChosen, onPress }: BookingOptionProps) => (
  <FTouchableOpacity
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    {...getTabStop(isChosen)}
    style={[styles.option, isChosen && styles.chosen]}
  >
    <View style={[styles.ring, isChosen && styles.chosenRing]}>
      {isChosen && <View style={styles.mark} />}
    </View>
    <FText weight={500}>{Utils.getPluralText(adults, 'Adult', false, true)}</FText>
    <View style={styles.price}>
      <FText weight={700}>{`₹ ${Utils.convertPriceToLocaleString(price)}`}</FText>
      <FText style={styles.note}>Per night (Ex GST)</FText>
    </View>
  </FTouchableOpacity>
);

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    marginBottom: DP._8,
    padding: DP._12,
    borderWidth: 1,
    borderRadius: DP._8,
    borderColor: Color.GREY_E8,
  },
  chosen: { borderColor: Color.LINK, backgroundColor: Color.ALICE_BLUE },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._20,
    height: DP._20,
    borderWidth: DP._2,
    borderRadius: DP._10,
    borderColor: Color.GREY_A9,
  },
  chosenRing: { borderColor: Color.LINK },
  mark: { width: DP._10, height: DP._10, borderRadius: DP._5, backgroundColor: Color.LINK },
  price: { alignItems: 'flex-end', marginLeft: 'auto' },
  note: { fontSize: DP._11, color: Color.GREY_7C },
});
