import { changeOnce } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';
import { isSame } from '@/data/once/isSame';
import type { Place } from '@/data/once/newestFirst';

import { GetListReferalSiteApi, UpdateReferralSiteApi } from './referralApi';
import { referralNews } from './referralNews';
import { contentOf, type ReferralContent, type ReferralSite } from './ReferralSite';

/** Premises as the service has them now. It gives no single ones, but lists them, also by district. */
async function findReferral(id: ReferralSite['id'], district_id?: number | null) {
  const loadPage = async ({ page, limit }: Place) =>
    (await GetListReferalSiteApi({ page, per_page: limit, 'filter[district_id]': district_id })).data ?? [];
  const [found] = await findListed<ReferralSite, string>(loadPage, (site) => String(site.id), [String(id)]);
  return found;
}

/** The same for premises that are known: somebody may just have corrected their district. */
export const findReferralNow = async ({ id, district_id }: ReferralSite) =>
  (await findReferral(id, district_id)) ?? findReferral(id);

/** Changes what was proposed. An update carries the whole record, photos included. */
export const changeReferral = (seen: ReferralSite, changes: Partial<ReferralContent>) => {
  const sent = Object.fromEntries(Object.entries(changes).filter(([field]) => field !== 'location_pictures'));
  return changeOnce<ReferralSite, ReferralSite, true>({
    name: `change of premises ${seen.id}`,
    content: changes,
    look: () => findReferralNow(seen),
    seen,
    watch: contentOf,
    movedOn: 'Mặt bằng này vừa được cập nhật ở nơi khác. Vui lòng xem lại trước khi lưu.',
    isDone: (now) => isSame(contentOf(now), sent),
    send: async (now) => {
      await UpdateReferralSiteApi({ ...contentOf(now), ...changes, id: seen.id });
      return true;
    },
    news: referralNews,
  });
};
