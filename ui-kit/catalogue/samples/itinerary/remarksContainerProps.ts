import { type ComponentProps } from 'react';
import { type RemarksContainer } from '../../../itinerary/trip/RemarksContainer';

export const remarksContainerProps: ComponentProps<typeof RemarksContainer> = {
  remarks: [
    {
      content: 'This trip is no longer needed, the meeting takes place by phone.',
      senderName: 'Ravi Menon',
      received: true,
    },
    { content: 'Hello', received: false },
  ],
};
