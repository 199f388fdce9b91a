import { agrees } from '@/data/once/agrees';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useAppSelector } from '@/store/hooks';

import { referralNews } from './referralNews';
import { CreateReferralSiteApi, GetListReferalSiteApi } from './referralApi';
import type { ReferralContent, ReferralSite } from './ReferralSite';

/** Proposes the premises of one form, once, however often it is sent. */
export function useReferralCreation() {
  const staff = { member_id: useAppSelector(({ user }) => user.employee_id) };
  return useCreateOnce<ReferralContent, Partial<ReferralSite>>({
    name: 'referral',
    what: 'mặt bằng',
    idOf: ({ id }) => Number(id ?? 0),
    loadPage: async ({ page, limit }, { district_id }) =>
      (await GetListReferalSiteApi({ page, per_page: limit, 'filter[district_id]': district_id })).data ?? [],
    // The service may know more of the place than was said, and write a phone number its own way.
    isOwn: (site, { ward_id, street_no, street_name, length, width, rental_area, rental_price }) =>
      agrees(site, { staff, ward_id, street_no, street_name, length, width, rental_area, rental_price }),
    send: CreateReferralSiteApi,
    news: referralNews,
  });
}
