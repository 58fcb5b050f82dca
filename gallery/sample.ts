import { type ReactNode } from 'react';

/**
 * For each component, by its name, a function component that draws it in its states. What the kit
 * publishes within `ConsumerComps` is named like it, as in "ConsumerComps.StackHeader".
 */
export type Samples = Record<string, () => ReactNode>;
