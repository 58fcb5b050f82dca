interface CrashReporter {
  recordError(error: Error): void;
}

let reporter: CrashReporter | undefined;

/** The service that hears of errors which the guest does not notice. */
export function setCrashLogger(crashReporter: CrashReporter) {
  reporter = crashReporter;
}

export function getCrashLogger(): CrashReporter | undefined {
  return reporter;
}
