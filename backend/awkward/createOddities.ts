import { createHash } from 'node:crypto';

type Fields = Record<string, unknown>;

/** One in so many of a record's fields is null. */
const RARITY = 6;
const LONG_NAME = 70;
const LARGE_PAGE = 50;
/** Added to whole quantities, days and prices. */
const FRACTION = 1 / 3;
/** Taken from the number of a copied record, once for each copy: whatever is created has a higher one. */
const COPY = 10_000_000;

const identity = /^(id|db_id|uid|code|sku|erp_sku|employee_id|couchdb_db_name)$/;
/** Neither is it odd who somebody is, and what they may do where. */
const identifies = /(^|_)(u?ids?|codes?|sku|token|qrcode)$|permissions|roles|ManagerStores$/i;
const isNameField = /(^|_)(name|title|label|subject)$|Name$/;
const isCoordinate = /^(lat|lng|latitude|longitude)$/;
/** A text that somebody typed, rather than a code, a date or an address. */
const isTyped = /\p{L}\s+\p{L}/u;

/** Some services answer what somebody may do with a record for each permission. */
const isPermission = ({ id }: Fields) => String(id).startsWith('ApiPermission');

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What tells a record from others; a record without any identity is known by what it holds. */
function nameOf(record: Fields): string {
  const names = Object.keys(record).filter((key) => identity.test(key) && record[key] != null);
  return names.length > 0
    ? names.map((key) => String(record[key])).join()
    : JSON.stringify(Object.entries(record).filter(([, value]) => typeof value !== 'object'));
}

/** Enough of a value to see whether it has changed. */
function gistOf(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(gistOf).join();
  return isRecord(value) ? nameOf(value) : value;
}

/** A value, or what lies directly in it: records may hold each other. */
const partsOf = (value: unknown): unknown[] =>
  typeof value === 'object' && value ? Object.values(value) : [value];

/**
 * Makes of tame records what a service's schema allows too: nothing where something may be missing, long names,
 * broken numbers, more records than a page holds, the oldest first.
 *
 * A record looks the same each time, and what the app has written comes back as it was written: only what the
 * back end made up itself is odd. What the app sends back of it is understood.
 */
export function createOddities(seed: number) {
  /** What stands behind each odd value. */
  const meant = new Map<unknown, unknown>();
  /** What the app has sent, and the records that it has created. */
  const written = new Set<unknown>();
  const created = new Set<unknown>();
  /** The fields that are odd, each with the value at which they are. */
  const madeUp = new Map<string, unknown>();

  const happens = (rarity: number, about: string) =>
    createHash('md5').update(`${seed} ${about}`).digest().readUInt32LE() % rarity === 0;

  const instead = <Value>(value: Value, odd: Value) => {
    if (odd !== value) meant.set(odd, value);
    return odd;
  };

  function isMadeUp(record: Fields, field: string, value: unknown, isChange: boolean) {
    const key = `${nameOf(record)} ${field}`;
    const gist = gistOf(value);
    if (!madeUp.has(key)) {
      const isOwn =
        isChange || isCreated(record) || (value && partsOf(value).some((one) => written.has(one)));
      madeUp.set(key, isOwn ? written : gist);
    }
    return madeUp.get(key) === gist;
  }

  const isCreated = ({ id, db_id }: Fields) => created.has(id ?? db_id);

  function copyOf<Row>(row: Row, count: number): Row {
    if (!isRecord(row)) return row;
    const own = Object.entries(row).filter(([key, value]) => identity.test(key) && value != null);
    const copied = own.map(([key, value]) => [
      key,
      instead(value, typeof value === 'number' ? value - count * COPY : `${String(value)}-${count}`),
    ]);
    return { ...row, ...Object.fromEntries(copied) };
  }

  return {
    /** Notes that the app itself has created a record, which therefore stays as it is. */
    noteCreated: (...ids: unknown[]) => ids.forEach((id) => created.add(id)),

    /** What a call says, in the words of the data; a change's texts as a careless service keeps them. */
    hear(variables: Fields, isChange: boolean): Fields {
      const hear = (value: unknown, field = ''): unknown => {
        if (Array.isArray(value)) return value.map((item) => hear(item, field));
        if (isRecord(value)) {
          return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, hear(inner, key)]));
        }
        if (meant.has(value)) return meant.get(value);
        // A query string brings its numbers as texts.
        if (typeof value === 'string' && meant.has(Number(value))) return String(meant.get(Number(value)));
        if (!isChange) return value;
        const kept = typeof value === 'string' && isTyped.test(value) ? value.trim().toUpperCase() : value;
        if (typeof kept !== 'boolean' && !identifies.test(field)) written.add(kept);
        return kept;
      };
      return hear(variables) as Fields;
    },

    /** A field as the service gives it. `isChange` says that the record comes in answer to a change. */
    tell(
      record: Fields,
      field: string,
      value: unknown,
      { mayBeNull, mayBeBroken, isChange }: { mayBeNull: boolean; mayBeBroken: boolean; isChange: boolean },
    ): unknown {
      if (value == null || identifies.test(field) || isCoordinate.test(field) || isPermission(record))
        return value;
      if (!isMadeUp(record, field, value, isChange)) return value;
      if (mayBeNull && happens(RARITY, `${nameOf(record)} ${field}`)) return null;
      // Some services write JSON into their texts.
      const isName = typeof value === 'string' && isNameField.test(field) && /^[^{[]/.test(value);
      if (isName && happens(3, value)) {
        return instead(value, `${value} `.repeat(LONG_NAME).slice(0, LONG_NAME).trim());
      }
      const isWhole = mayBeBroken && Number.isInteger(value) && value !== 0;
      return isWhole && happens(2, String(value)) ? instead(value, (value as number) + FRACTION) : value;
    },

    /** A list in which some places are empty. */
    leaveGaps: (items: readonly unknown[]) =>
      items.map((item) =>
        isRecord(item) && !isCreated(item) && !isPermission(item) && happens(RARITY, nameOf(item))
          ? null
          : item,
      ),

    /** A whole list, before a page of it is taken. */
    lengthen<Row>(rows: readonly Row[], pageSize: number): readonly Row[] {
      const isOwn = (row: Row) => isRecord(row) && isCreated(row);
      const oldestFirst = rows.toReversed();
      const others = oldestFirst.filter((row) => !isOwn(row));
      // Who asks for larger pages finds at least what there is on smaller ones.
      const wanted = 2 * Math.min(pageSize, LARGE_PAGE) + 1;
      // A few records are what a search has found.
      const copies = others.length > 3 ? Math.ceil(wanted / others.length) : 0;
      return [
        ...Array.from({ length: copies }, (_, index) =>
          others.map((row) => copyOf(row, copies - index)),
        ).flat(),
        ...others,
        ...oldestFirst.filter(isOwn),
      ];
    },
  };
}

export type Oddities = ReturnType<typeof createOddities>;
