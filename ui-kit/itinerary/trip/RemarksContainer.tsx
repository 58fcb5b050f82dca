import { RemarkThread } from '../../corporate/RemarkThread';
import { entriesOf } from '../../utils/records';

interface Remark {
  content?: string;
  senderName?: string;
  /** Written by somebody else. */
  received?: boolean;
}

export const RemarksContainer = ({ remarks }: { remarks?: Remark[] }) => (
  <RemarkThread
    remarks={entriesOf(remarks).map(({ content, senderName, received }) => ({
      text: content,
      name: senderName,
      own: !received,
    }))}
  />
);
