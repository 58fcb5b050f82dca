import { isValidElement } from 'react';

/** The longest texts that a server is likely to send, by the name of their field. */
const longTexts: Partial<Record<string, string>> = {
  airline: 'Monsoon Airways of the Western Coast',
  airlineName: 'Monsoon Airways of the Western Coast',
  amount: '₹12,34,567',
  busName: 'Monsoon Travels and Transport of the Western Coast',
  busOperator: 'Monsoon Travels and Transport of the Western Coast',
  coordinatorName: 'Lakshmi Venkataraman Subramaniam',
  cost: '₹12,34,567',
  destination: 'Visakhapatnam, Andhra Pradesh',
  destinationAirportTerminal: 'International terminal 3',
  driverName: 'Lakshmi Venkataraman Subramaniam',
  email: 'lakshmi.venkataraman.subramaniam@example.com',
  estimateDuration: '21h 50min',
  flightDuration: '21h 50min',
  fullName: 'Lakshmi Venkataraman Subramaniam',
  hotelName: 'Tarvilo Banyan Court and Gardens at the Old Harbour',
  pnr: 'MONSOON22NOVBOMVTZ1234567890SLEEPER',
  price: '₹12,34,567',
  source: 'Thiruvananthapuram, Kerala',
  sourceAirportTerminal: 'International terminal 2',
  stop: '2 stops, in Bengaluru and Hyderabad',
  totalDuration: '21h 50min',
  travellerName: 'Lakshmi Venkataraman Subramaniam',
  tripTitle: 'A workshop with the whole sales team in Thiruvananthapuram',
};

/** Converts "18:30" to "06:30 PM". */
const onTwelveHours = (time: string) =>
  time.replace(/^(\d\d):(\d\d)$/, (_, hours: string, minutes: string) =>
    [
      String(Number(hours) % 12 || 12).padStart(2, '0'),
      ':',
      minutes,
      Number(hours) < 12 ? ' AM' : ' PM',
    ].join(''),
  );

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !isValidElement(value);

type Change = (value: unknown, field: string) => unknown;

/**
 * Returns a copy of a record. `change` is applied to every field, also to the fields of nested
 * records.
 */
function withEach<Value>(value: Value, change: Change, field = ''): Value {
  const changed = change(value, field);
  if (changed !== value) return changed as Value;
  if (Array.isArray(value)) return value.map((entry) => withEach(entry, change)) as Value;
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, withEach(inner, change, name)]),
  ) as Value;
}

/**
 * Returns the record with long names and with times on a twelve-hour clock, because some apps pass
 * such texts.
 */
export const withLongTexts = <Inputs>(record: Inputs) =>
  withEach(record, (value, field) =>
    typeof value === 'string' ? (value && longTexts[field]) || onTwelveHours(value) : value,
  );

/**
 * Returns the record with null at the end of each list of records, because a server may send such
 * lists.
 */
export const withGap = <Inputs>(record: Inputs) =>
  withEach(record, (value) =>
    Array.isArray(value) && isRecord(value[0]) ? [...value.map(withGap), null] : value,
  );

/** Returns the record with empty lists, as it looks while its lists are loading. */
export const withoutEntries = <Inputs>(record: Inputs) =>
  withEach(record, (value) => (Array.isArray(value) && value.length > 0 ? [] : value));
