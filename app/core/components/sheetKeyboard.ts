import { createContext, use } from 'react';

const handlers = { onFocus() {}, onBlur() {} };

/** Filled by an open sheet. */
export const SheetKeyboardContext = createContext(handlers);

/** For a field inside a sheet: while it has the focus, the sheet stays above the keyboard. */
export const useSheetKeyboard = () => use(SheetKeyboardContext);
