import { logError, ServerError, ServerErrorType } from '@tarvilo/base';
import { ERROR_MESSAGE } from '../texts/errorMessages';

// The server may send nulls, leave fields out, or send numbers as texts. A shape lists the fields that
// the app reads, and `fit` converts an answer to it:
//
//   const friend = { name: needed(text), points: amount, notes: [text] };
//   type Friend = Fitted<typeof friend>;

/** Reads one kind of value. `name` is its path in the answer, for error messages. */
class Reader<Value> {
  constructor(
    /** Returns undefined if the value has the wrong type. */
    readonly read: (value: unknown, name: string) => Value | undefined,
    /** Returns the replacement for a value that is missing or has the wrong type. */
    readonly otherwise: (name: string) => Value,
  ) {}
}

export type Shape = Reader<unknown> | readonly Shape[] | { readonly [field: string]: Shape };

export type Fitted<Kind> =
  Kind extends Reader<infer Value>
    ? Value
    : Kind extends readonly (infer Entry)[]
      ? NonNullable<Fitted<Entry>>[]
      : Together<
          { [Field in Exclude<keyof Kind, MayLack<Kind>>]: Fitted<Kind[Field]> } & {
            [Field in MayLack<Kind>]?: Fitted<Kind[Field]>;
          }
        >;
type MayLack<Kind> = {
  [Field in keyof Kind]: Kind[Field] extends Reader<infer Value>
    ? undefined extends Value
      ? Field
      : never
    : never;
}[keyof Kind];
type Together<Fields> = { [Field in keyof Fields]: Fields[Field] };

/** Does not change fields that are not in the shape. */
export const fit = <Kind extends Shape>(shape: Kind, answer: unknown) =>
  readOr(readerOf(shape), answer, 'answer') as Fitted<Kind>;

/**
 * If the value is missing, `text` returns "", `flag` false and `count` 0. Use `amount` where 0
 * would be wrong.
 */
export const text = new Reader(readText, () => '');
export const flag = new Reader(readFlag, () => false);
export const count = new Reader(readFigure, () => 0);
/** For money: undefined if it is missing, because 0 would be a wrong price. */
export const amount = new Reader<number | undefined>(readFigure, () => undefined);

/**
 * An id can be a text or a number. Its type does not change, because the app sends the id back to
 * the server.
 */
export const id = new Reader(
  (value) => (typeof value === 'string' || typeof value === 'number' ? value : undefined),
  (name): string | number => fail(name),
);

export const oneOf = <Value extends string>(known: Record<string, Value>) =>
  new Reader(
    (value) => Object.values(known).find((one) => one === value),
    (): Value | undefined => undefined,
  );

/** Does not check the value. The code that uses the value must be able to handle any type. */
export const asItCame = <Value>() =>
  new Reader(
    (value) => (value as Value | null) ?? undefined,
    (): Value | undefined => undefined,
  );

/**
 * Returns undefined if the value is missing. Use `maybe` for optional values, and for values that
 * the app sends back to the server.
 */
export const maybe = <Kind extends Shape>(shape: Kind) =>
  new Reader(
    (...given) => readerOf<Fitted<Kind> | undefined>(shape).read(...given),
    () => undefined,
  );

/**
 * For a value without which the record is useless. If the value is missing, a list leaves out the
 * record. Outside a list, `fit` throws.
 */
export const needed = <Kind extends Shape>(shape: Kind) =>
  new Reader<NonNullable<Fitted<Kind>>>(
    (value, name) => (value === '' ? undefined : readerOf<never>(shape).read(value, name)),
    fail,
  );

function fail(name: string): never {
  const error = new ServerError(ERROR_MESSAGE.DATA_ERROR_MESSAGE, {
    type: ServerErrorType.DATA_ERROR,
  });
  logError(`No use without ${name}`, error);
  throw error;
}

/** Makes every field optional. */
export const optional = <Kinds extends Fields>(kinds: Kinds) =>
  Object.fromEntries(Object.entries(kinds).map(([field, kind]) => [field, maybe(kind)])) as {
    [Field in keyof Kinds]: Reader<Fitted<Kinds[Field]> | undefined>;
  };

/** An object whose keys the server chooses. */
export const byKey = <Kind extends Shape>(shape: Kind) =>
  new Reader<Record<string, NonNullable<Fitted<Kind>>>>(
    (value, name) =>
      isRecord(value) ? Object.fromEntries(readEntries(shape, value, name)) : undefined,
    () => ({}),
  );

function readerOf<Value>(shape: Shape): Reader<Value> {
  if (shape instanceof Reader) return shape as Reader<Value>;
  const reader = Array.isArray(shape) ? listOf(shape[0]) : recordOf(shape as Fields);
  return reader as Reader<unknown> as Reader<Value>;
}

type Fields = Record<string, Shape>;

const listOf = (entry: Shape) =>
  new Reader(
    (value, name) =>
      Array.isArray(value) ? readEntries(entry, value, name).map(([, read]) => read) : undefined,
    () => [],
  );

const recordOf = (fields: Fields) =>
  new Reader(
    (value, name) => (isRecord(value) ? readFields(fields, value, name) : undefined),
    (name) => readFields(fields, {}, name),
  );

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function readFields(fields: Fields, record: Record<string, unknown>, name: string) {
  const fitted = { ...record };
  for (const [field, shape] of Object.entries(fields)) {
    const value = readOr(readerOf(shape), record[field], `${name}.${field}`);
    // Do not add a missing field as undefined. Callers merge the result into older records, and
    // undefined would replace the older value.
    if (value !== undefined || field in record) fitted[field] = value;
  }
  return fitted;
}

function readEntries<Kind extends Shape>(shape: Kind, entries: object, name: string) {
  const reader = needed(shape);
  return Object.entries(entries).flatMap(([key, entry]) => {
    try {
      return [[key, readOr(reader, entry, `${name}.${key}`)] as const];
    } catch {
      return [];
    }
  });
}

const readOr = <Value>({ read, otherwise }: Reader<Value>, value: unknown, name: string) =>
  read(value, name) ?? otherwise(name);

function readText(value: unknown) {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}

function readFigure(value: unknown) {
  const figure =
    typeof value === 'string' && value.trim() ? Number(value.replaceAll(',', '')) : value;
  return typeof figure === 'number' && Number.isFinite(figure) ? figure : undefined;
}

function readFlag(value: unknown) {
  if (value == null || typeof value === 'object') return undefined;
  return value !== 'false' && value !== '0' && Boolean(value);
}
