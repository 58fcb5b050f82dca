import { type ComponentProps } from 'react';
import { type ReceiptListView } from '../../../approvals/receipts/ReceiptListView';
import { writes } from '../../log';
import { receiptNames } from '../../receipts';

export const receiptListViewProps: ComponentProps<typeof ReceiptListView> = {
  data: receiptNames.map((name, id) => ({ id, name, size: 140000 })),
  type: 'list',
  scanDisabled: true,
  onClosePress: writes('close button pressed'),
  onScanAgainPress: writes('scan again pressed'),
  onUploadReceiptPress: writes('upload button pressed'),
  onImagePress: writes('image pressed'),
  onPressDelete: writes('press delete'),
};
