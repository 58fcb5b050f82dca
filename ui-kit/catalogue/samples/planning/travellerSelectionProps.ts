/*
 * Sample props for a list of three travellers in different states. The first is out of policy and
 * has seat info and a price, the second has only a placeholder, and the third is selected. The ids
 * differ in their last digit, which keeps them unique.
 */
import { type ComponentProps } from 'react';
import { type TravellerSelection } from '../../../planning/booking/TravellerSelection';
import { formattedPrice } from '../../../utils/money';
import { writesWith } from '../../log';

export const travellerSelectionProps: ComponentProps<typeof TravellerSelection> = {
  testId: 'travellerSelection',
  travellersInfo: [
    {
      fullName: 'Asha Verma',
      passengerId: '5f0c7a52-3a1e-4a86-9d0b-6a3c1be0f101',
      isSelected: false,
      isOutOfPolicy: true,
      info: '11',
      price: formattedPrice('450.34', 2, false),
    },
    {
      fullName: 'Ravi Menon',
      passengerId: '5f0c7a52-3a1e-4a86-9d0b-6a3c1be0f102',
      isSelected: false,
      placeholder: 'Select seat',
    },
    {
      fullName: 'Meera Joshi',
      passengerId: '5f0c7a52-3a1e-4a86-9d0b-6a3c1be0f103',
      isSelected: true,
    },
  ],
  onClick: writesWith(),
};
