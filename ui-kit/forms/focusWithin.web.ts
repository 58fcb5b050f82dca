import { type FocusEvent } from 'react';

/** In browsers the controls can be focused, too. The caller must not hide a focused control. */
export function focusWithin(onChange: (isFocused: boolean) => void) {
  const change = (isFocused: boolean) => (event: FocusEvent) => {
    if (!event.currentTarget.contains(event.relatedTarget)) onChange(isFocused);
  };
  const around: object = { onFocus: change(true), onBlur: change(false) };
  return { around, field: {} };
}
