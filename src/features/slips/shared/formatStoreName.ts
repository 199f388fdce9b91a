interface Place {
  readonly db_id?: number | null;
  readonly code?: string | null;
}

/** Each store once, where it is first named. */
export function getStoresDifferentFrom(parts: readonly { readonly store?: Place | null }[]) {
  const stores = new Map<Place['db_id'], Place>();
  for (const { store } of parts) if (store && !stores.has(store.db_id)) stores.set(store.db_id, store);
  return [...stores.values()];
}

/** Where a slip's goods go, in one line. */
export function formatStoreName(stores: readonly Place[]) {
  const [first, second, ...others] = stores.map(({ code }) => code ?? '');
  if (first === undefined) return '';
  if (second === undefined) return first;
  if (others.length === 0) return `${first} , ${second}`;
  return `${first},${second} và ${others.length} cửa hàng khác.`;
}
