import { newsOf } from '@/data/once/newsOf';
import type { CashCollection } from '@/store/cash/CashCollection';

/** How lists and pages of cash orders hear of a new one, and of changes. */
export const cashNews = newsOf<CashCollection>();
