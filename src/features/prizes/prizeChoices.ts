import { graphql } from 'relay-runtime';

import type { GiftGraphqlListEventCampaignQuery } from '@/__generated__/GiftGraphqlListEventCampaignQuery.graphql';
import type { GiftGraphqlListGiftQuery } from '@/__generated__/GiftGraphqlListGiftQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

export const campaignsQuery = graphql`
  query GiftGraphqlListEventCampaignQuery {
    eventCampaign {
      db_id
      name
      status
    }
  }
`;

export const giftsQuery = graphql`
  query GiftGraphqlListGiftQuery($campaignId: Int!) {
    campaignMerge(campaignId: $campaignId) {
      eventName
      stringGift
      description
      created_at
      updated_at
    }
  }
`;

export type Campaign = RowOf<GiftGraphqlListEventCampaignQuery, 'eventCampaign'>;
export type Gift = RowOf<GiftGraphqlListGiftQuery, 'campaignMerge'>;
