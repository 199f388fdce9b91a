/** Finds what answers a method and a path, and reads the path's own variables. */
export function createRest<Answer>(table: Record<string, Answer>) {
  const routes = Object.entries(table).map(([name, answer]) => {
    const [method, path = ''] = name.split(' ');
    const pattern = path.replace(/[.+*?()[\]]/g, '\\$&').replace(/:(\w+)/g, '(?<$1>[^/]+)');
    return { name, method, pattern: new RegExp(`^${pattern}/?$`), answer };
  });
  // "/tickets/count" must not be taken for "/tickets/:id".
  routes.sort((a, b) => Number(a.name.includes(':')) - Number(b.name.includes(':')));

  return (method: string, path: string) => {
    for (const { name, method: wanted, pattern, answer } of routes) {
      const match = wanted === method ? pattern.exec(path) : null;
      if (!match) continue;
      const variables = Object.fromEntries(
        Object.entries(match.groups ?? {}).map(([key, value]) => [key, decodeURIComponent(value)]),
      );
      return { name, answer, variables };
    }
    return undefined;
  };
}
