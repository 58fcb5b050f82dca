import { RemarkThread } from '../../corporate/RemarkThread';

interface Remark {
  content?: string;
  senderName?: string;
  /** Written by somebody else. */
  received?: boolean;
}

export const RemarksContainer = ({ remarks = [] }: { remarks?: Remark[] }) => (
  <RemarkThread
    remarks={remarks.map(({ content, senderName, received }) => ({
      text: content,
      name: senderName,
      own: !received,
    }))}
  />
);
