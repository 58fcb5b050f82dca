export const LogLevel = { INFO: 'INFO', ERROR: 'ERROR', NONE: 'NONE' } as const;

type Level = (typeof LogLevel)[keyof typeof LogLevel];

let level: Level = LogLevel.INFO;

/** `NONE` silences the logger. */
export function setLogLevel(chosen: Level) {
  level = chosen;
}

/** Only logs on the device, because the messages contain what guests have sent, even contacts. */
export function logError(message: string, error: unknown) {
  if (level !== LogLevel.NONE) console.warn(message, error);
}

/**
 * For frequent messages. The browser shows `console.dir`, but the development server does not copy
 * it to its terminal, where developers look for one-time passwords.
 */
export function logDetail(message: string) {
  // React Native's release builds have no `console.dir`.
  if (level === LogLevel.INFO) console.dir?.(message);
}
