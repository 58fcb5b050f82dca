import { createContext, use } from 'react';

const handlers = { onFocus() {}, onBlur() {} };

/** An open sheet on a phone provides handlers that do something. */
export const SheetKeyboardContext = createContext(handlers);

/**
 * Props for a text field inside a sheet: while the field is focused, the sheet stays above the
 * keyboard.
 */
export const useSheetKeyboard = () => use(SheetKeyboardContext);
