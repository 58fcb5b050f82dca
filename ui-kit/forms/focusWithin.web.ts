import { type FocusEvent } from 'react';

/** The Tab key leads on from a field to what belongs to it, which must not be gone by then. */
export function focusWithin(onChange: (isFocused: boolean) => void) {
  const change = (isFocused: boolean) => (event: FocusEvent) => {
    if (!event.currentTarget.contains(event.relatedTarget)) onChange(isFocused);
  };
  const around: object = { onFocus: change(true), onBlur: change(false) };
  return { around, field: {} };
}
