/**
 * Spread this into a control next to a text field: pressing that control then does not take the
 * focus from the field. Has an effect in browsers only.
 */
export const keepsFieldFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
