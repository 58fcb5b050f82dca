/**
 * Tells whether the focus is at a field or at what belongs to it: `around` goes to the view of both,
 * `field` to the text field. On phones nothing else takes the focus.
 */
export const focusWithin = (onChange: (isFocused: boolean) => void) => ({
  around: {},
  field: { onFocus: () => onChange(true), onBlur: () => onChange(false) },
});
