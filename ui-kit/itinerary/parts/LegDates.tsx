import { CardText } from '../../corporate/CardText';
import { joinWords } from '../../utils/words';
import { type SubTripDate } from '../types';

interface LegDatesProps {
  from: SubTripDate;
  /**
   * End of a range of dates. If `from` and `to` are in the same month, the month is shown only
   * once.
   */
  to?: SubTripDate | null;
  /** Text between two days of the same month. */
  dash?: string;
  monthColor?: string;
}

export function LegDates({ from, to, dash = ' - ', monthColor }: LegDatesProps) {
  const day = ({ date }: SubTripDate) => (
    <CardText type="medium" size={14}>
      {date}
    </CardText>
  );
  const month = ({ month: name, year }: SubTripDate) => (
    <CardText type="medium" size={14} color={monthColor}>
      {` ${joinWords([name, year], "'")}`}
    </CardText>
  );
  const end = from.date && to?.date ? to : undefined;
  const isOneMonth = from.month === end?.month;
  return (
    <CardText size={14}>
      {day(from)}
      {end && isOneMonth ? dash : null}
      {end && isOneMonth ? day(end) : null}
      {month(from)}
      {end && !isOneMonth ? ' - ' : null}
      {end && !isOneMonth ? day(end) : null}
      {end && !isOneMonth ? month(end) : null}
    </CardText>
  );
}
