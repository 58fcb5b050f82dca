import { type ComponentProps } from 'react';
import { type OtherDetails } from '../../../itinerary/sheets/OtherDetails';

export const otherDetailsProps: ComponentProps<typeof OtherDetails> = {
  title: 'Other details',
  data: [
    { fieldName: 'Purpose of travel', fieldValue: 'Business', fieldType: 'TEXT' },
    { fieldName: 'Trip custom field1', fieldValue: 'Val1', fieldType: 'DROPDOWN' },
    { fieldName: 'Trip custom field2', fieldValue: 'Val2', fieldType: 'DATE' },
  ],
  buttonText: 'Done',
  onDonePress: () => {},
};
