import { type FocusEvent } from 'react';

/** In browsers the controls can be focused, too, and the caller must not hide them then. */
export function focusWithin(onChange: (isFocused: boolean) => void) {
  const change = (isFocused: boolean) => (event: FocusEvent) => {
    if (!event.currentTarget.contains(event.relatedTarget)) onChange(isFocused);
  };
  const around: object = { onFocus: change(true), onBlur: change(false) };
  return { around, field: {} };
}
