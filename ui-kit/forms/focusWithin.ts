/**
 * Reports whether a field or a control that belongs to it has the focus. Spread `around` into the
 * view that contains both, and `field` into the text field. On phones only the text field can be
 * focused.
 */
export const focusWithin = (onChange: (isFocused: boolean) => void) => ({
  around: {},
  field: { onFocus: () => onChange(true), onBlur: () => onChange(false) },
});
