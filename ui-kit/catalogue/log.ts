/** A callback that writes a line to the console, whatever it is given. */
export const writes = (line: string) => () => void console.log(line);

/** A callback that also writes what it is given. */
export const writesWith =
  (...line: string[]) =>
  (...values: unknown[]) =>
    console.log(...line, ...values);
