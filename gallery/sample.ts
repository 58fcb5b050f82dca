import { type ReactNode } from 'react';

/**
 * Maps the name of each component to a function component that shows its states. If the kit exports
 * the component inside an object, the name contains that object: "ConsumerComps.StackHeader".
 */
export type Samples = Record<string, () => ReactNode>;
