import { type ComponentProps } from 'react';
import { type RemoveItinerary } from '../../../itinerary/trip/RemoveItinerary';
import { writes } from '../../log';

export const removeItineraryProps: ComponentProps<typeof RemoveItinerary> = {
  itinerary: 1,
  showRemove: true,
  showLabel: true,
  errorText: 'Itinerary details cannot be same',
  _onPressRemove: writes('remove'),
};
