import { useState } from 'react';
import { entriesOf } from '../../utils/records';

/**
 * Copies a list for editing. The hook copies the list as soon as the list has entries, and ignores
 * later changes of the list.
 */
export function useCopies<Entry extends object>(given?: Entry[] | null) {
  const state = useState<Entry[]>([]);
  const [copies, setCopies] = state;
  const entries = entriesOf(given);
  if (copies.length === 0 && entries.length > 0) setCopies(entries.map((entry) => ({ ...entry })));
  return state;
}
