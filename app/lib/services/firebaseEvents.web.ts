/** Browsers send no analytics. */
export function logFirebaseEvent(_name: string, _attributes: Record<string, unknown>) {}
