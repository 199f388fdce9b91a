import { newsOf } from '@/data/once/newsOf';

import type { NearDateItem } from './nearDateItems';

/** How the history of near-date stock hears of new records, and of corrections. */
export const nearDateNews = newsOf<NearDateItem>();
