import { QueryResponseCache } from 'relay-runtime';

export const graphResponseCache = new QueryResponseCache({ size: 250, ttl: 300_000 });

let edition = 0;

/** To be noted when a question is asked: an answer may only be kept while it is still the same. */
export const cacheEdition = () => edition;

/** Something changed, so what was answered before it, or is on its way, may not be shown again. */
export function forgetAnswers() {
  edition += 1;
  graphResponseCache.clear();
}
