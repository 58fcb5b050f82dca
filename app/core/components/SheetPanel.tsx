import { lazyPart } from './lazyPart';

/** An open sheet. The library that moves it is heavy, so it is loaded with the first sheet. */
export const SheetPanel = lazyPart(() => import('./DraggableSheet'));
