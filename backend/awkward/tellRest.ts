import { isRecord, type Oddities } from './createOddities';

/** No schema says what a REST service may leave out. These hold an answer together. */
const isEssential = /^(meta|data|records?|pagination|status|type|kind)$/;
const isMeasured = /quantity|price|amount|area|revenue|point|score|percent|days?$|hours?$/;

/** A REST answer with the oddities of the records in it. */
export function tellRest(oddities: Oddities, body: unknown, isChange: boolean) {
  const tell = (value: unknown, isRow = false): unknown => {
    if (Array.isArray(value)) return oddities.leaveGaps(value).map((item) => tell(item, true));
    if (!isRecord(value)) return value;
    const isWhole = isRow || 'id' in value || 'uid' in value || 'code' in value;
    const fields = Object.entries(value).map(([field, inner]) => {
      const told = oddities.tell(value, field, inner, {
        mayBeNull: isWhole && !isEssential.test(field),
        mayBeBroken: isMeasured.test(field),
        isChange,
      });
      // Where nothing is known, some services leave out the field.
      const isAbsent = told === null && inner !== null && field.length % 2 === 0;
      return [field, isAbsent ? undefined : field === 'meta' ? inner : tell(told)];
    });
    return Object.fromEntries(fields);
  };
  // As it leaves the server: times are texts by then.
  return tell(JSON.parse(JSON.stringify(body ?? null)));
}
