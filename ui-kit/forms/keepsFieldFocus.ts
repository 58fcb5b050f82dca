/**
 * In the browser a press outside a text field takes the focus away before it is a press. To be
 * spread into views and touchables; React Native passes over it.
 */
export const keepsFieldFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
