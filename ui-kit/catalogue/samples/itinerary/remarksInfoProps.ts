import { type ComponentProps } from 'react';
import { type RemarksInfo } from '../../../itinerary/sheets/RemarksInfo';
import { modificationRemarks } from '../../legs';

export const remarksInfoProps: ComponentProps<typeof RemarksInfo> = {
  remarks: modificationRemarks,
};
