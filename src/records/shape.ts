import normalizeColor from '@react-native/normalize-colors';

import {isOn} from '@/utils/isOn';
import {readMoney} from '@/utils/price/readMoney';

type Presence = 'optional' | 'needed' | 'filled';

/**
 * How one value of a reply is read. A record is declared once with these, and gives two types:
 * `Read`, what the app gets, and `Sent`, what a back end may write. Reading is tolerant: null and a
 * value of the wrong kind count as absent, lists lose such entries, unknown fields pass.
 */
export type Shape<Value, Wire = Value, Is extends Presence = 'optional'> = {
  /** Nothing for a value that cannot be read. */
  read: (value: unknown) => Value | undefined;
  presence: Is;
  /** Never set; it only carries the type. */
  wire?: Wire;
};

export type AnyShape = Shape<unknown, unknown, Presence>;
export type Read<S extends AnyShape> = Exclude<ReturnType<S['read']>, undefined>;
export type Sent<S extends AnyShape> = Exclude<S['wire'], undefined>;

const shape = <Value, Wire = Value>(read: (value: unknown) => Value | undefined) =>
  ({read, presence: 'optional'}) as Shape<Value, Wire>;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A text; a number is read as its digits. */
export const text = shape<string, string | number>(value =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined,
);

/**
 * A colour that can be painted. One that was mistyped, such as "F0502A", counts as absent: mixing it with
 * another one would throw. So would the newer ways of writing "rgb(…)", which become "#rrggbbaa".
 */
export const colour = shape<string>(value => {
  const written = typeof value === 'string' ? value.trim() : '';
  const rgba = normalizeColor(written);
  if (rgba === null) {
    return undefined;
  }
  return written.includes('(') ? `#${rgba.toString(16).padStart(8, '0')}` : written;
});

/** A number, also one that came as text. */
export const number = shape<number, number | string>(value => {
  const isGiven = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  return isGiven && Number.isFinite(Number(value)) ? Number(value) : undefined;
});

/** An amount in any of its forms: 1450, "1,450.00", "QAR 25". One that cannot be read is none, never 0. */
export const money = shape<number, number | string>(readMoney);

/** Minutes as a number, or as the text that the customer reads: "25-35 min". */
export const minutes = shape<number | string>(
  value => number.read(value) ?? (value === '' ? undefined : text.read(value)),
);

type YesOrNo = boolean | 0 | 1 | '0' | '1';
const YES_OR_NO: unknown[] = [true, false, 0, 1, '0', '1'];

/** A yes or no in any of its spellings, read as true or false. */
export const boolean = shape<boolean, YesOrNo>(value =>
  YES_OR_NO.includes(value) ? isOn(value) : undefined,
);

/** A yes or no in any of its spellings, read as 1 or 0: for values that travel back as numbers. */
export const flag = shape<0 | 1, YesOrNo>(value =>
  YES_OR_NO.includes(value) ? (isOn(value) ? 1 : 0) : undefined,
);

const NO: unknown[] = [false, 0, '0', 'false', ''];

/** A yes that may be any value that is set: 2, "open", a record. For a yes of 1 alone take `boolean`. */
export const truthy = shape<boolean, boolean | number | string | object>(value =>
  value === null || value === undefined ? undefined : !NO.includes(value),
);

export type Id = number | string;

/**
 * An id or option that travels back, exactly as it came: a back end may tell 7 from "007" or from "7".
 * Compare two with `isSameId`.
 */
export const id = shape<Id>(value =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined,
);

/** One may have come through a link or the storage, as text. Two that are absent are not the same. */
export const isSameId = (one: Id | null | undefined, other: Id | null | undefined) =>
  (one ?? '') !== '' && String(one) === String(other);

/** Whatever came, for what the app only sends back. */
export const untouched = shape<unknown>(value => value ?? undefined);

/** A text, number or truth value exactly as it came: where a rule tells 2 from "2". */
export const scalar = shape<string | number | boolean>(value =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean'
    ? value
    : undefined,
);

/** A record that the app never looks into: it sends it back as it came. */
export const opaque = shape<Record<string, unknown>>(value =>
  isRecord(value) ? value : undefined,
);

/** One of a few values; numbers may come as text. */
export const oneOf = <const Value extends string | number>(...values: Value[]) =>
  shape<Value, Value | `${Value}`>(value => values.find(one => String(one) === text.read(value)));

/** The entries that can be read. */
export const list = <Entry extends AnyShape>(entry: Entry) =>
  shape<Read<Entry>[], Sent<Entry>[]>(value =>
    Array.isArray(value)
      ? (value.map(one => entry.read(one)).filter(one => one !== undefined) as Read<Entry>[])
      : undefined,
  );

/** How many entries a list came with. Those that could not be read fill a page too. */
export const countSent = (sent: unknown, name: string) => {
  const entries = isRecord(sent) ? sent[name] : undefined;
  return Array.isArray(entries) ? entries.length : 0;
};

/** For a list that would mislead without some of its entries: one that cannot be read costs the whole. */
export const wholeList = <Entry extends AnyShape>(entry: Entry) => {
  const entries = list(entry);
  return shape<Read<Entry>[], Sent<Entry>[]>(value => {
    const found = entries.read(value);
    return Array.isArray(value) && found?.length === value.length ? found : undefined;
  });
};

/** A record whose names are data, such as the keys of the text table. */
export const table = <Entry extends AnyShape>(entry: Entry) =>
  shape<Record<string, Read<Entry>>, Record<string, Sent<Entry>>>(value => {
    if (!isRecord(value)) {
      return undefined;
    }
    const entries = Object.entries(value).map(([name, one]) => [name, entry.read(one)] as const);
    const readable = entries.filter(([, one]) => one !== undefined);
    return Object.fromEntries(readable) as Record<string, Read<Entry>>;
  });

type Fields = Record<string, AnyShape>;
type Flat<T> = {[Name in keyof T]: T[Name]} & {};
type Those<F extends Fields, Is extends Presence> = {
  [Name in keyof F as F[Name]['presence'] extends Is ? Name : never]: F[Name];
};
type ReadEach<F> = {[Name in keyof F]: F[Name] extends AnyShape ? Read<F[Name]> : never};
type SentEach<F, Or = never> = {
  [Name in keyof F]: F[Name] extends AnyShape ? Sent<F[Name]> | Or : never;
};

export type RecordShape<F extends Fields> = Shape<
  Flat<ReadEach<Those<F, 'needed' | 'filled'>> & Partial<ReadEach<Those<F, 'optional'>>>>,
  Flat<SentEach<Those<F, 'needed'>> & Partial<SentEach<Those<F, 'optional' | 'filled'>, null>>>
> & {
  /** For a record that has these and more: `record({...vendor.fields, banner: text})`. */
  fields: F;
};

const mindsAbsence = (field: AnyShape) =>
  field.presence === 'needed' || field.read(undefined) !== undefined;

/** Every field may be absent, unless it is `needed` or has an `orElse`. */
export function record<F extends Fields>(fields: F): RecordShape<F> {
  // A product brings less than half of its declared fields, and a menu hundreds of products: so
  // what came is read, and of the rest only the fields whose absence has a consequence.
  let watched: [string, AnyShape][] | undefined;
  const read = (value: unknown) => {
    if (!isRecord(value)) {
      return undefined;
    }
    const result: Record<string, unknown> = {};
    for (const name of Object.keys(value)) {
      const field = Object.hasOwn(fields, name) ? fields[name] : undefined;
      const found = field ? field.read(value[name]) : (value[name] ?? undefined);
      if (found !== undefined) {
        result[name] = found;
      }
    }
    watched ??= Object.entries(fields).filter(([, field]) => mindsAbsence(field));
    for (const [name, field] of watched) {
      if (result[name] === undefined) {
        const found = field.read(value[name]);
        if (found !== undefined) {
          result[name] = found;
        } else if (field.presence === 'needed') {
          return undefined;
        }
      }
    }
    return result;
  };
  return {read, presence: 'optional', fields} as RecordShape<F>;
}

/**
 * A field without which its record is worthless; an empty text is none. A list drops such a record,
 * and a reply without it is a failure.
 */
export const needed = <S extends AnyShape>(field: S) =>
  ({
    read: value => (value === '' ? undefined : field.read(value)),
    presence: 'needed',
  }) as Shape<Read<S>, Sent<S>, 'needed'>;

/** A field that reads as `fallback` when it is absent. */
export const orElse = <S extends AnyShape>(field: S, fallback: NoInfer<Read<S>>) =>
  ({read: value => field.read(value) ?? fallback, presence: 'filled'}) as Shape<
    Read<S>,
    Sent<S>,
    'filled'
  >;

/** For the few fields whose null says something else than their absence. */
export const nullable = <S extends AnyShape>(field: S) =>
  shape<Read<S> | null, Sent<S> | null>(value =>
    value === null ? null : (field.read(value) as Read<S> | undefined),
  );

/** For a record that a back end may send as null while there is nothing in it. */
export const emptyForNull = <S extends AnyShape>(field: S) =>
  shape<Read<S>, Sent<S> | null>(value => field.read(value === null ? {} : value) as Read<S>);

/** The first of the shapes that can read the value. Records tell themselves apart by a `needed` field. */
export const either = <Choices extends AnyShape[]>(...choices: Choices) =>
  shape<Read<Choices[number]>, Sent<Choices[number]>>(value => {
    for (const choice of choices) {
      const found = choice.read(value);
      if (found !== undefined) {
        return found as Read<Choices[number]>;
      }
    }
    return undefined;
  });

/**
 * Reads with `first`, then turns the result into what the app works with, or into nothing. `sent` is
 * the value as it came.
 */
export const converted = <S extends AnyShape, Value>(
  first: S,
  convert: (value: Read<S>, sent: unknown) => Value | undefined,
) =>
  shape<Value, Sent<S>>(value => {
    const found = first.read(value);
    return found === undefined ? undefined : convert(found as Read<S>, value);
  });

/** How many there are of what a page draws one by one. A mistyped million would freeze it, and is none. */
export const count = converted(number, found => (found >= 0 && found <= 1000 ? found : undefined));

/** A value that travels as JSON inside a text. */
export const jsonText = <S extends AnyShape>(inner: S) =>
  shape<Read<S>, string>(value => {
    try {
      return inner.read(typeof value === 'string' ? JSON.parse(value) : value) as Read<S>;
    } catch {
      return undefined;
    }
  });
