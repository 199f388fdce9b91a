import { changeOnce } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';

import { GetListReferalSiteApi, UpdateReferralSiteApi } from './referralApi';
import { referralNews } from './referralNews';
import { contentOf, type ReferralContent, type ReferralSite } from './ReferralSite';

const PAGE = 50;

/** Premises as the service has them now. It gives no single ones, but lists those of a district. */
async function findReferral(id: ReferralSite['id'], district_id: number | null | undefined) {
  for (let page = 1; ; page += 1) {
    const asked = { page, per_page: PAGE, 'filter[district_id]': district_id };
    const sites = (await GetListReferalSiteApi(asked)).data ?? [];
    const found = sites.find((site) => site.id === id);
    if (found || sites.length < PAGE) return found;
  }
}

/** Changes what was proposed. An update carries the whole record, photos included. */
export const changeReferral = (seen: ReferralSite, changes: Partial<ReferralContent>) => {
  const sent = Object.fromEntries(Object.entries(changes).filter(([field]) => field !== 'location_pictures'));
  return changeOnce<ReferralSite, ReferralSite, true>({
    name: `change of premises ${seen.id}`,
    content: changes,
    look: async () =>
      (await findReferral(seen.id, seen.district_id)) ??
      (changes.district_id === undefined ? undefined : findReferral(seen.id, changes.district_id)),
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
