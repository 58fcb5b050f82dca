/**
 * Returns the accessibility props of a pressable card. A card with another control inside must not
 * be accessible as a whole, because screen readers on phones would skip that control. Such a card
 * also gets no button role, because HTML allows no button inside a button.
 */
export const cardRole = (holdsControl: boolean, role?: 'radio') =>
  holdsControl
    ? ({ accessible: false, accessibilityRole: role } as const)
    : ({ accessibilityRole: role ?? 'button' } as const);
