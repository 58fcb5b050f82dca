import { createContext, use } from 'react';

const handlers = { onFocus() {}, onBlur() {} };

/**
 * These default handlers do nothing. On phones, an open sheet replaces them with its own handlers.
 */
export const SheetKeyboardContext = createContext(handlers);

/**
 * Props for a text field inside a sheet: while the field is focused, the sheet stays above the
 * keyboard.
 */
export const useSheetKeyboard = () => use(SheetKeyboardContext);
