/*
 * Sample props that show a selected, paid meal with a long description, and that send a press to a
 * handler built by `writes`.
 */
import { type ComponentProps } from 'react';
import { type MealAddOn } from '../../../planning/booking/MealAddOn';
import { writes } from '../../log';

export const mealAddOnProps: ComponentProps<typeof MealAddOn> = {
  data: {
    mealDescription:
      'Chargrilled Mackerel With Sweet And Sour Beetroot or Grilled Lobster Tails With Lemon & Herb Butter',
    price: 1023,
    mealType: 'PAID',
  },
  isLcc: true,
  isSelected: true,
  onPress: writes('pressed'),
};
