/** Returns a callback that logs `line` and ignores its arguments. */
export const writes = (line: string) => () => void console.log(line);

/** Returns a callback that logs `line` and its arguments. */
export const writesWith =
  (...line: string[]) =>
  (...values: unknown[]) =>
    console.log(...line, ...values);
