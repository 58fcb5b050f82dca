import { lazyPart } from './lazyPart';

/** An open sheet. What moves it on phones is heavy, and fetched with the first one. */
export const SheetPanel = lazyPart(() => import('./DraggableSheet'));
