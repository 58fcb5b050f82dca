import { type ReactNode } from 'react';

/**
 * A function component for each component of the kit, which shows its states. The key is the name
 * of the component, with the object that exports it, if any: "ConsumerComps.StackHeader".
 */
export type Samples = Record<string, () => ReactNode>;
