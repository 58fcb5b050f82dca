import { useState } from 'react';
import { entriesOf } from '../../utils/records';

/** Copies of a list to work on, made when its first entries are there. Later changes don't count. */
export function useCopies<Entry extends object>(given?: Entry[] | null) {
  const state = useState<Entry[]>([]);
  const [copies, setCopies] = state;
  const entries = entriesOf(given);
  if (copies.length === 0 && entries.length > 0) setCopies(entries.map((entry) => ({ ...entry })));
  return state;
}
