import { type ComponentProps } from 'react';
import { type PolicyInfo } from '../../../itinerary/sheets/PolicyInfo';
import { policyTexts } from '../../legs';

export const policyInfoProps: ComponentProps<typeof PolicyInfo> = {
  title: 'Flight policy',
  reasons: policyTexts,
};
