import type { CashCollection } from '@/store/cash/CashCollection';

import { newsOf } from '../once/newsOf';

/** How lists and pages of cash orders hear of a new one, and of changes. */
export const cashNews = newsOf<CashCollection>();
