import { changeOnce } from '@/data/once/changeOnce';

import { CampaignDetailsApi, ReceivePoster, type StoreCampaign } from '../reportApi';

/** Says that a store has got the posters of a campaign. */
export const receivePosters = (campaign: StoreCampaign) =>
  changeOnce<{ receiving_status?: unknown }, { receiving_status?: unknown }, true>({
    name: `posters of campaign ${campaign.campaign_id} in store ${campaign.store_id}`,
    content: null,
    look: () => CampaignDetailsApi(campaign),
    seen: {},
    watch: ({ receiving_status }) => Boolean(receiving_status),
    movedOn: 'Poster của chương trình này vừa được người khác xác nhận.',
    isDone: ({ receiving_status }) => Boolean(receiving_status),
    send: async () => {
      await ReceivePoster(campaign);
      return true;
    },
  });
