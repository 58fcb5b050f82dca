import { RemarkThread } from '../../corporate/RemarkThread';

interface ExpenseRemarksContainerProps {
  remarks: {
    content?: string | null;
    /** The one who reads it has the role "self". */
    author: { name?: string | null; role?: string | null };
  }[];
}

/** What was written about a claim. */
export const ExpenseRemarksContainer = ({ remarks }: ExpenseRemarksContainerProps) => (
  <RemarkThread
    remarks={remarks
      .filter(({ content }) => content)
      .map(({ content, author: { name, role } }) => ({
        text: content,
        name,
        own: role === 'self',
      }))}
  />
);
