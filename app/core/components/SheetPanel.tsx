import { lazyPart } from './lazyPart';

/**
 * An open sheet. The library that moves the sheet is heavy, so the app loads it only when the first
 * sheet opens.
 */
export const SheetPanel = lazyPart(() => import('./DraggableSheet'));
