import { type FocusEvent } from 'react';

/**
 * In browsers the controls next to the text field can have the focus, too. The caller must not hide
 * a control that has the focus.
 */
export function focusWithin(onChange: (isFocused: boolean) => void) {
  const change = (isFocused: boolean) => (event: FocusEvent) => {
    if (!event.currentTarget.contains(event.relatedTarget)) onChange(isFocused);
  };
  const around: object = { onFocus: change(true), onBlur: change(false) };
  return { around, field: {} };
}
