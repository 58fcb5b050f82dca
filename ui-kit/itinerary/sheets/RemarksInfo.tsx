/*
 * Shows the title and text of a remark; if there is no remark, both are left empty.
 */
import { memo } from 'react';
import { type SubTripInfoDetails } from '../types';
import { InfoSheet, InfoText } from './InfoSheet';

type RemarksInfoProps = Pick<SubTripInfoDetails, 'remarks'>;

export const RemarksInfo = memo(function RemarksInfo({ remarks }: RemarksInfoProps) {
  return (
    <InfoSheet title={remarks?.title}>
      <InfoText>{remarks?.text}</InfoText>
    </InfoSheet>
  );
});
