import { newsOf } from '@/data/once/newsOf';

import type { ReferralSite } from './ReferralSite';

/** How the lists and pages of proposed premises hear of new ones, and of changes. */
export const referralNews = newsOf<ReferralSite>();
