/*
 * Supplies the name, booking reference, class and dates of a train to both the timeline card and
 * the detail card, so that the two show them alike.
 */
import { Strings } from '../../strings/corporate';
import { joinWords } from '../../utils/words';
import { LegDates } from '../parts/LegDates';
import { NamedLines } from '../parts/NamedLines';
import { type TrainSubTrip } from '../types';

function formatTrainNameNo(trainName?: string | null, trainNumber?: string | null) {
  // The number comes first: "101" and "Express" give "101, Express". The fallback appears only if
  // the joined text is empty.
  return joinWords([trainNumber, trainName], ', ') || Strings.trainNa;
}

export const TrainLines = ({ leg }: { leg: TrainSubTrip }) => (
  <NamedLines
    name={formatTrainNameNo(leg.trainName, leg.trainNumber)}
    details={[leg.pnr && `${Strings.pnr}: ${leg.pnr}`, leg.trainClass]}
  />
);

/** Shows only one date if the train arrives on the day of its departure. */
export function TrainDates({ departureDate, arrivalDate }: TrainSubTrip) {
  // Two missing dates also compare as equal, so no second date is passed.
  const isOneDay =
    departureDate?.date === arrivalDate?.date && departureDate?.month === arrivalDate?.month;
  return <LegDates from={departureDate ?? {}} to={isOneDay ? undefined : arrivalDate} />;
}
