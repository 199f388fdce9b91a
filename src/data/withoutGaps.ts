/**
 * What a service has answered, without the nulls that stand in its lists for records which it could not give. Among plain
 * values, such as addresses of photos, a null keeps the place of one. The length of a page tells whether it is the last,
 * so those who read pages leave out its gaps themselves: `givenRows`.
 */
export function withoutGaps(value: unknown, isPage = false): unknown {
  if (Array.isArray(value)) {
    const items: readonly unknown[] = value;
    const areRecords = items.every((item) => typeof item === 'object');
    const given = areRecords && !isPage ? items.filter((item) => item !== null) : items;
    return given.map((item) => withoutGaps(item));
  }
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, withoutGaps(inner, isPage)]));
}
