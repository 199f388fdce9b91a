import { AsyncLocalStorage } from 'node:async_hooks';

import type { Oddities } from './createOddities';

/** Set while an awkward back end answers a call; a tame one leaves it alone. */
export const currentCall = new AsyncLocalStorage<{ oddities: Oddities; isChange: boolean }>();
