import { type FocusEvent } from 'react';

/** In browsers the Tab key moves on from the field to its controls, so they must still exist. */
export function focusWithin(onChange: (isFocused: boolean) => void) {
  const change = (isFocused: boolean) => (event: FocusEvent) => {
    if (!event.currentTarget.contains(event.relatedTarget)) onChange(isFocused);
  };
  const around: object = { onFocus: change(true), onBlur: change(false) };
  return { around, field: {} };
}
