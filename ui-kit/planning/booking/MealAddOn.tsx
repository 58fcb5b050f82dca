/*
 * Draws a meal as an `AddOnRow`, either marked as free or with a formatted price, and reports a
 * press with the meal and its selection before the press.
 */
import { memo } from 'react';
import { MEAL_TYPE } from '../../enums/internal';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { formattedPrice } from '../../utils/money';
import { type MealOption } from '../types';
import { AddOnRow } from './AddOnRow';

interface MealAddOnProps {
  data: MealOption;
  /** True for low-cost carriers. Only they charge for meals. */
  isLcc?: boolean;
  isSelected?: boolean;
  onPress(meal: MealOption, isSelected: boolean): void;
}

export const MealAddOn = memo(function MealAddOn({
  data,
  isLcc,
  isSelected = false,
  onPress,
}: MealAddOnProps) {
  // Without `isLcc`, a meal with a price of 250 still shows as free. With it, the price appears
  // unless the meal has the free type.
  const isFree = !isLcc || data.mealType === MEAL_TYPE.FREE;
  return (
    <AddOnRow
      testID="mealAddOn"
      description={data.mealDescription ?? data.description}
      price={isFree ? Strings.free : formattedPrice(data.price ?? undefined)}
      priceColor={isFree ? Color.DARK_SEA_FOAM : undefined}
      isSelected={isSelected}
      onPress={() => onPress(data, isSelected)}
    />
  );
});
