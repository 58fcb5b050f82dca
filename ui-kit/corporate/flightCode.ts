import { joinWords } from '../utils/words';

interface Flight {
  airlineCode?: string | null;
  flightNumber?: string | null;
}

/** Returns the airline's code and the flight number, for example "G8-113". */
export const flightCode = ({ airlineCode, flightNumber }: Flight) =>
  joinWords([airlineCode, flightNumber], '-');
