export const LogLevel = { INFO: 'INFO', ERROR: 'ERROR', NONE: 'NONE' } as const;

type Level = (typeof LogLevel)[keyof typeof LogLevel];

let level: Level = LogLevel.INFO;

/** `NONE` silences the logger. */
export function setLogLevel(chosen: Level) {
  level = chosen;
}

/**
 * Logs the error on the device and sends it nowhere, because the messages contain what guests have
 * sent, even contacts.
 */
export function logError(message: string, error: unknown) {
  if (level !== LogLevel.NONE) console.warn(message, error);
}

/**
 * Logs frequent messages with `console.dir`, which the browser shows. The development server does
 * not copy these messages to its terminal, so that developers still find the one-time passwords
 * there.
 */
export function logDetail(message: string) {
  // React Native's release builds have no `console.dir`.
  if (level === LogLevel.INFO) console.dir?.(message);
}
