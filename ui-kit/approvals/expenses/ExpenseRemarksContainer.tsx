import { RemarkThread } from '../../corporate/RemarkThread';
import { entriesOf } from '../../utils/records';

interface ExpenseRemarksContainerProps {
  remarks?:
    | {
        content?: string | null;
        /** The role is "self" if the reader has written the remark. */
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
