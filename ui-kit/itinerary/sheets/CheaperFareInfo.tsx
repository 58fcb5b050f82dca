/*
 * Builds a title around the price difference and lists the reasons below it as bullets.
 */
import { memo } from 'react';
import { Strings } from '../../strings/corporate';
import { formattedPrice } from '../../utils/money';
import { type SubTripInfoDetails } from '../types';
import { Bullets, InfoSheet } from './InfoSheet';

interface CheaperFareInfoProps extends Pick<SubTripInfoDetails, 'reasonsList'> {
  /**
   * The default of 0 replaces undefined only. Null reaches `formattedPrice` unchanged.
   */
  cheaperFare?: number | string | null;
}

/** Explains why a cheaper flight was not chosen. */
export const CheaperFareInfo = memo(function CheaperFareInfo({
  cheaperFare = 0,
  reasonsList,
}: CheaperFareInfoProps) {
  const { flightCheaperBy, notSelectedDueTo } = Strings;
  // The three parts are joined without a space, so spacing around the price must come from the
  // strings.
  return (
    <InfoSheet title={`${flightCheaperBy}${formattedPrice(cheaperFare)}${notSelectedDueTo}`}>
      <Bullets reasons={reasonsList} />
    </InfoSheet>
  );
});
