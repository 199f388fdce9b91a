import { isSame } from '@/data/once/isSame';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { referralNews } from './referralNews';
import { CreateReferralSiteApi, GetListReferalSiteApi } from './referralApi';
import type { ReferralContent, ReferralSite } from './ReferralSite';

/** Proposes the premises of one form, once, however often it is sent. */
export const useReferralCreation = () =>
  useCreateOnce<ReferralContent, Partial<ReferralSite>>({
    name: 'referral',
    what: 'mặt bằng',
    idOf: ({ id }) => Number(id ?? 0),
    loadPage: async ({ page, limit }, { district_id }) =>
      (await GetListReferalSiteApi({ page, per_page: limit, 'filter[district_id]': district_id })).data ?? [],
    isOwn: (site, { ward_id, street_no, street_name }) => isSame(site, { ward_id, street_no, street_name }),
    send: CreateReferralSiteApi,
    news: referralNews,
  });
