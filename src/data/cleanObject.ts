const isLevel = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

const isEmpty = (value: unknown) =>
  value == null || value === '' || (isLevel(value) && Object.keys(value).length === 0);

/** Takes out of a record or list, in place and at every depth, what says nothing; 0 and false stay. */
export function cleanObject<Value extends object>(value: Value): Value {
  const members = value as Record<string, unknown>;
  // From the back, so that what is cut out of a list moves no element that is still to come.
  for (const key of Object.keys(members).reverse()) {
    const member = members[key];
    if (isLevel(member)) cleanObject(member);
    if (!isEmpty(member)) continue;
    if (Array.isArray(value)) value.splice(Number(key), 1);
    else delete members[key];
  }
  return value;
}
