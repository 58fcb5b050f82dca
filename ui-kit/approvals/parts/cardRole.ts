const button = { accessibilityRole: 'button' } as const;
const surface = { accessible: false } as const;

/**
 * For what is pressed as a whole. Around a control of its own it is no button, or screen readers
 * would pass over that control.
 */
export const cardRole = (holdsControl: boolean) => (holdsControl ? surface : button);
