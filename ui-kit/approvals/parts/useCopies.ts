import { useState } from 'react';
import { entriesOf } from '../../utils/records';

/** Copies the entries of a list for editing, once there are any. Later changes have no effect. */
export function useCopies<Entry extends object>(given?: Entry[] | null) {
  const state = useState<Entry[]>([]);
  const [copies, setCopies] = state;
  const entries = entriesOf(given);
  if (copies.length === 0 && entries.length > 0) setCopies(entries.map((entry) => ({ ...entry })));
  return state;
}
