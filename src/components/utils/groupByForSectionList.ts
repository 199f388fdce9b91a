import type { ConfigType } from 'dayjs';
import dayjs from 'dayjs';

export interface ListSection<Row, Title> {
  title: Title;
  data: Row[];
}

/** The sections in the order of their first rows; with a date format, the keys are dates written in it. */
export function groupByForSectionList<Row, Key extends ConfigType>(
  rows: readonly Row[],
  keyOf: (row: Row) => Key,
  dateFormat: string,
): ListSection<Row, string>[];
export function groupByForSectionList<Row, Key>(
  rows: readonly Row[],
  keyOf: (row: Row) => Key,
): ListSection<Row, Key>[];
export function groupByForSectionList<Row>(
  rows: readonly Row[],
  keyOf: (row: Row) => unknown,
  dateFormat?: string,
): ListSection<Row, unknown>[] {
  const sections = new Map<unknown, Row[]>();
  for (const row of rows) {
    const key = keyOf(row);
    const title = dateFormat ? dayjs(key as ConfigType).format(dateFormat) : key;
    sections.set(title, [...(sections.get(title) ?? []), row]);
  }
  return Array.from(sections, ([title, data]) => ({ title, data }));
}
