interface CrashReporter {
  recordError(error: Error): void;
}

let reporter: CrashReporter | undefined;

/** Sets the service that receives errors which the guest does not notice. */
export function setCrashLogger(crashReporter: CrashReporter) {
  reporter = crashReporter;
}

export function getCrashLogger(): CrashReporter | undefined {
  return reporter;
}
