const textOf = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

/** An address with its query. What is null or undefined stays out, and a list's name ends in "[]". */
export function withParameters(address: string, variables: object = {}) {
  const parameters = Object.entries(variables)
    .filter(([, value]) => value != null)
    .flatMap(([name, value]) =>
      Array.isArray(value) ? value.map((item) => [`${name}[]`, item]) : [[name, value]],
    )
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(textOf(value))}`);
  if (parameters.length === 0) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${parameters.join('&')}`;
}
