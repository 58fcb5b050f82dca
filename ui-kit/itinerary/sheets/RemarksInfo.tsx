import { memo } from 'react';
import { type SubTripRemarks } from '../types';
import { InfoSheet, InfoText } from './InfoSheet';

export const RemarksInfo = memo(function RemarksInfo({ remarks }: { remarks: SubTripRemarks }) {
  return (
    <InfoSheet title={remarks.title}>
      <InfoText>{remarks.text}</InfoText>
    </InfoSheet>
  );
});
