import { useCreateOnce } from '@/navigation/useCreateOnce';

import { CreateReferralSiteApi, GetListReferalSiteApi } from './referralApi';
import type { ReferralContent, ReferralSite } from './ReferralSite';

/** Proposes the premises of one form, once, however often it is sent. */
export const useReferralCreation = () =>
  useCreateOnce<ReferralContent, Partial<ReferralSite>>({
    name: 'referral',
    what: 'mặt bằng',
    idOf: ({ id }) => Number(id ?? 0),
    loadPage: async ({ page, limit }) => (await GetListReferalSiteApi({ page, per_page: limit })).data ?? [],
    isOwn: ({ ward_id, street_no, street_name }, sent) =>
      ward_id === sent.ward_id && street_no === sent.street_no && street_name === sent.street_name,
    send: CreateReferralSiteApi,
  });
