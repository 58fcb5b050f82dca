/**
 * Accessibility props for a card that is pressed as a whole. If it contains another control, it
 * must not be one element, or phones' screen readers skip that control; and it gets no button role,
 * because browsers allow no button inside a button.
 */
export const cardRole = (holdsControl: boolean, role?: 'radio') =>
  holdsControl
    ? ({ accessible: false, accessibilityRole: role } as const)
    : ({ accessibilityRole: role ?? 'button' } as const);
