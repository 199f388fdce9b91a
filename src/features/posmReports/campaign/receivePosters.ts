import { sendOnce } from '@/data/sendOnce';

import { CampaignDetailsApi, ReceivePoster, type StoreCampaign } from '../reportApi';

/** Says that a store has got the posters of a campaign, and looks whether that was heard when the answer got lost. */
export const receivePosters = (campaign: StoreCampaign) =>
  sendOnce({
    name: `posters of campaign ${campaign.campaign_id} in store ${campaign.store_id}`,
    send: async () => {
      await ReceivePoster(campaign);
      return true;
    },
    findDone: async () => Boolean((await CampaignDetailsApi(campaign)).receiving_status) || null,
  });
