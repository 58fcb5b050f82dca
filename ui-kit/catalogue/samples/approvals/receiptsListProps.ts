import { type ComponentProps } from 'react';
import { type ReceiptsList } from '../../../approvals/receipts/ReceiptsList';
import { writes } from '../../log';
import { receiptNames } from '../../receipts';

export const receiptsListProps: ComponentProps<typeof ReceiptsList> = {
  receipts: receiptNames.map((name) => ({ name })),
  type: 'file',
  onImagePress: writes('image pressed'),
  onPressDelete: writes('press delete'),
  onPressAddMore: writes('press add more'),
};
