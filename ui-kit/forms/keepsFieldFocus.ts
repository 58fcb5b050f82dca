/**
 * Spread these props into a control next to a text field. A press on the control then does not take
 * the focus from the field. The props have an effect only in browsers.
 */
export const keepsFieldFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
