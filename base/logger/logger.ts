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
