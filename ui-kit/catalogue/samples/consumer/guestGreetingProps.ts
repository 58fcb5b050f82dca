import { type ComponentProps } from 'react';
import { type GuestGreeting } from '../../../consumer-app/home/GuestGreeting';

export const guestGreetingProps: ComponentProps<typeof GuestGreeting> = { firstName: 'Asha' };
