export const LogLevel = { INFO: 'INFO', ERROR: 'ERROR', NONE: 'NONE' } as const;

type Level = (typeof LogLevel)[keyof typeof LogLevel];

let level: Level = LogLevel.INFO;

/** `NONE` silences the logger. */
export function setLogLevel(chosen: Level) {
  level = chosen;
}

/** Stays on the device: the messages hold what guests sent, down to their address books. */
export function logError(message: string, error: unknown) {
  if (level !== LogLevel.NONE) console.warn(message, error);
}

/**
 * What happens all the time. It shows in the browser's own console, but not in the terminal of the
 * development server: that one copies everything else, and has passwords to show.
 */
export function logDetail(message: string) {
  // React Native's release builds have no `console.dir`.
  if (level === LogLevel.INFO) console.dir?.(message);
}
