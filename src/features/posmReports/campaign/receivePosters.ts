/*
 * Confirms a campaign's posters through changeOnce, which is given how to look up the state, how
 * to judge it and how to send.
 */
import { changeOnce } from '@/data/once/changeOnce';
import type { News } from '@/data/once/newsOf';

import { CampaignDetailsApi, ReceivePoster, type StoreCampaign } from '../reportApi';

/** Says that a store has got the posters of a campaign. */
export const receivePosters = (campaign: StoreCampaign, news: Pick<News<unknown>, 'tell'>) =>
  changeOnce<{ receiving_status?: unknown }, { receiving_status?: unknown }, true>({
    name: `posters of campaign ${campaign.campaign_id} in store ${campaign.store_id}`,
    content: null,
    look: () => CampaignDetailsApi(campaign),
    seen: {},
    // The empty `seen` gives false here, which stands for posters not yet confirmed.
    watch: ({ receiving_status }) => Boolean(receiving_status),
    movedOn: 'Poster của chương trình này đã được xác nhận trước đó.',
    isDone: ({ receiving_status }) => Boolean(receiving_status),
    news,
    send: async () => {
      // The answer is not used; a failure rejects before true is returned.
      await ReceivePoster(campaign);
      return true;
    },
  });
