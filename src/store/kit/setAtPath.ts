/** Keys from the outside in, as a list or as a text like `units[0].price`. */
export type Path = string | readonly (string | number)[];

type Level = Record<string, unknown> | unknown[];

const isLevel = (value: unknown): value is Level => typeof value === 'object' && value !== null;

const keysOf = (path: Path) => (typeof path === 'string' ? path.split(/[.[\]]+/).filter(Boolean) : path);

function write(target: unknown, [key, ...deeper]: readonly (string | number)[], value: unknown): unknown {
  if (key === undefined) return value;
  const level = isLevel(target) ? target : /^\d+$/.test(String(key)) ? [] : {};
  const changed = write((level as Record<string, unknown>)[key], deeper, value);
  return Object.assign(Array.isArray(level) ? [...level] : { ...level }, { [key]: changed });
}

/** A copy of the record or list with one value inside it replaced; missing levels are made on the way. */
export const setAtPath = <Target>(target: Target, path: Path, value: unknown): Target =>
  isLevel(target) ? (write(target, keysOf(path), value) as Target) : target;
