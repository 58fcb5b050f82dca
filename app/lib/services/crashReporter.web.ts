/** Does nothing, because the service supports phones only. */
export const crashReporter = {
  recordError(_error: Error) {},
};
