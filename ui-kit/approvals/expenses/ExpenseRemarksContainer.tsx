import { RemarkThread } from '../../corporate/RemarkThread';
import { entriesOf } from '../../utils/records';

interface ExpenseRemarksContainerProps {
  remarks?:
    | {
        content?: string | null;
        /** The one who reads it has the role "self". */
        author?: { name?: string | null; role?: string | null } | null;
      }[]
    | null;
}

/** What was written about a claim. */
export const ExpenseRemarksContainer = ({ remarks }: ExpenseRemarksContainerProps) => (
  <RemarkThread
    remarks={entriesOf(remarks).map(({ content, author }) => ({
      text: content,
      name: author?.name,
      own: author?.role === 'self',
    }))}
  />
);
