import { logError, ServerError, ServerErrorType } from '@tarvilo/base';
import { ERROR_MESSAGE } from '../texts/errorMessages';

// Answers hold nulls, gaps and figures written as texts. A shape says what the app reads of one, and
// `fit` makes the answer keep to it:
//
//   const friend = { name: needed(text), points: amount, notes: [text] };
//   type Friend = Fitted<typeof friend>;

/** Reads one kind of value. `name` says where in the answer it stands. */
class Reader<Value> {
  constructor(
    /** Undefined for what is something else altogether. */
    readonly read: (value: unknown, name: string) => Value | undefined,
    /** What stands in for it, and for what is missing. */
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

/** Fields that the shape does not name stay as they came. */
export const fit = <Kind extends Shape>(shape: Kind, answer: unknown) =>
  readOr(readerOf(shape), answer, 'answer') as Fitted<Kind>;

export const text = new Reader(readText, () => '');
export const flag = new Reader(readFlag, () => false);
export const count = new Reader(readFigure, () => 0);
/** Money. What is missing is unknown, which is not 0. */
export const amount = new Reader<number | undefined>(readFigure, () => undefined);

/** Goes back to the server just as it came. */
export const id = new Reader(
  (value) => (typeof value === 'string' || typeof value === 'number' ? value : undefined),
  (name): string | number => fail(name),
);

export const oneOf = <Value extends string>(known: Record<string, Value>) =>
  new Reader(
    (value) => Object.values(known).find((one) => one === value),
    (): Value | undefined => undefined,
  );

/** For what is read with care wherever it is drawn. */
export const asItCame = <Value>() =>
  new Reader(
    (value) => (value as Value | null) ?? undefined,
    (): Value | undefined => undefined,
  );

/** For what may rightly be missing, and for what the server gets back. */
export const maybe = <Kind extends Shape>(shape: Kind) =>
  new Reader(
    (...given) => readerOf<Fitted<Kind> | undefined>(shape).read(...given),
    () => undefined,
  );

/** Without it the record is of no use: a list leaves the record out, an answer counts as failed. */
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

/** Each field may be missing. */
export const optional = <Kinds extends Fields>(kinds: Kinds) =>
  Object.fromEntries(Object.entries(kinds).map(([field, kind]) => [field, maybe(kind)])) as {
    [Field in keyof Kinds]: Reader<Fitted<Kinds[Field]> | undefined>;
  };

/** A record with keys of the server's own. */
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
    // A field that the answer lacks must not hide the one of a record that this is laid over.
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
