import { type ComponentProps } from 'react';
import { type TravelersDetails } from '../../../itinerary/sheets/TravelersDetails';
import { newJoiner } from '../../legs';

export const travelersDetailsProps: ComponentProps<typeof TravelersDetails> = {
  title: 'Travelers details',
  data: ['Asha Verma', 'Ravi Menon', 'Kabir Rao'].map((fullName, index) => ({
    fullName,
    email: `${fullName.split(' ')[0]?.toLowerCase()}@example.com`,
    ...newJoiner,
    isPrimary: index !== 1,
    userId: `traveller-${index}`,
  })),
  buttonText: '',
  isGuestEnabled: true,
  onDonePress: () => {},
};
