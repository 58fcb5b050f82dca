/*
 * Turns remarks into the entries that `RemarkThread` takes; a remark without an author gets no
 * name and has `own` set to false, like a remark by another person.
 */
import { RemarkThread } from '../../corporate/RemarkThread';
import { entriesOf } from '../../utils/records';

interface ExpenseRemarksContainerProps {
  remarks?:
    | {
        content?: string | null;
        /** `role` is "self" if the current user has written the remark. */
        author?: { name?: string | null; role?: string | null } | null;
      }[]
    | null;
}

export const ExpenseRemarksContainer = ({ remarks }: ExpenseRemarksContainerProps) => (
  <RemarkThread
    remarks={entriesOf(remarks).map(({ content, author }) => ({
      text: content,
      name: author?.name,
      own: author?.role === 'self',
    }))}
  />
);
