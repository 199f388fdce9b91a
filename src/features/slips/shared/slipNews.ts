import { newsOf } from '@/data/once/newsOf';

import type { Slip } from './slipQueries';

export const slipNews = newsOf<Slip>();
