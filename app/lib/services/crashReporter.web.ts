/** The service knows phones only. */
export const crashReporter = {
  recordError(_error: Error) {},
};
