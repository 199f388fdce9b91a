import type { AppPage } from '../../e2e/harness/AppPage';
import { median } from './median';

const RUNS = 15;
const DISPATCHES = 1000;

/**
 * How long the store takes for one action, with every slice, worker and open screen listening. The action
 * changes a slice that no open screen draws, so that drawing is not measured too.
 */
export async function measureDispatch(app: AppPage) {
  const change = `{ type: 'Order/ORDER_GET_LIST_ON_CHANGE_TEXT', payload: { value: 'a' } }`;
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) times.push(await app.dispatch(change, DISPATCHES));
  return { dispatch_ms: median(times) };
}
