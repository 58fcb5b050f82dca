/**
 * Accessibility props for a pressable card. If it contains another control, the card must not be
 * one accessible element, because screen readers on phones would skip that control. It also gets
 * no button role, because HTML allows no button inside a button.
 */
export const cardRole = (holdsControl: boolean, role?: 'radio') =>
  holdsControl
    ? ({ accessible: false, accessibilityRole: role } as const)
    : ({ accessibilityRole: role ?? 'button' } as const);
