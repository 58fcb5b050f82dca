/*
 * Sample props for a visible sheet with six room entries, whose callbacks come from the log
 * helpers.
 */
import { type ComponentProps } from 'react';
import { type SelectRoomSheet } from '../../../planning/hotels/SelectRoomSheet';
import { writes, writesWith } from '../../log';

export const selectRoomSheetProps: ComponentProps<typeof SelectRoomSheet> = {
  visible: true,
  roomData: [2, 3, 1, 2, 1, 3],
  onApply: writesWith('apply'),
  onCancel: writes('cancel'),
};
