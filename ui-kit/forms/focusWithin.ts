/**
 * Reports whether the focus is in a text field or in a control next to it, such as a clear button.
 * Spread `around` into the view that contains both, and `field` into the text field. On phones only
 * the text field can have the focus.
 */
export const focusWithin = (onChange: (isFocused: boolean) => void) => ({
  around: {},
  field: { onFocus: () => onChange(true), onBlur: () => onChange(false) },
});
