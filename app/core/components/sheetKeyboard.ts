import { createContext, use } from 'react';

const handlers = { onFocus() {}, onBlur() {} };

/** These handlers do nothing. An open sheet on a phone replaces them. */
export const SheetKeyboardContext = createContext(handlers);

/**
 * Props for a text field inside a sheet: while the field is focused, the sheet stays above the
 * keyboard.
 */
export const useSheetKeyboard = () => use(SheetKeyboardContext);
