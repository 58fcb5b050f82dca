import { type ComponentProps } from 'react';
import { type ContactSupport } from '../../../itinerary/ContactSupport';
import { writes } from '../../log';

export const contactSupportProps: ComponentProps<typeof ContactSupport> = {
  onContactSupportPress: writes('contact Support'),
};
