/*
 * Turns the app's remarks into the entries of `RemarkThread`. `received` is inverted into `own`,
 * so a remark without that flag counts as the user's own.
 */
import { RemarkThread } from '../../corporate/RemarkThread';
import { entriesOf } from '../../utils/records';
import { type Texts } from '../types';

interface Remark extends Texts<'content' | 'senderName'> {
  /** True if somebody else has written the remark. */
  received?: boolean | null;
}

export const RemarksContainer = ({ remarks }: { remarks?: Remark[] | null }) => (
  <RemarkThread
    remarks={entriesOf(remarks).map(({ content, senderName, received }) => ({
      text: content,
      name: senderName,
      own: !received,
    }))}
  />
);
