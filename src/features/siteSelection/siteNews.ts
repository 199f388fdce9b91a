import { newsOf } from '@/data/once/newsOf';

import type { WholeSite } from './siteById';

/** How the screens that show a site hear of new ones, and of changes. */
export const siteNews = newsOf<WholeSite>();
