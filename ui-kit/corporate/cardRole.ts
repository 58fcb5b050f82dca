/**
 * For what is pressed as a whole. Around a control of its own it is no element for the screen
 * readers of phones, which would pass over that control. Browsers take no button around another
 * one, but any other role.
 */
export const cardRole = (holdsControl: boolean, role?: 'radio') =>
  holdsControl
    ? ({ accessible: false, accessibilityRole: role } as const)
    : ({ accessibilityRole: role ?? 'button' } as const);
