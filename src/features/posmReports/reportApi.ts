import { posmClient } from '@/data/rest/clients';
import { posmList, posmRecord } from '@/features/posm/shared/posmResult';

interface Named {
  name?: string | null;
}

/** What hangs, or is to hang, at a place. */
export interface BookedCampaign extends Named {
  brands?: readonly Named[] | null;
  start_time?: string | null;
  end_time?: string | null;
}

/** A campaign as one store takes part in it. */
export interface PosmReportCampaign extends BookedCampaign {
  id: number;
  images_campaign?: readonly { image_url: string }[] | null;
  advertising_license?: string | null;
  license_start_time?: string | null;
  license_end_time?: string | null;
  company?: { name?: string | null } | null;
  /** 0: the store still waits for its posters. */
  receiving_status?: number | null;
  /** 0: none. */
  status?: number | null;
}

/** A store's places of one kind, and how many of them carry advertising. */
export interface PosmChannelReport {
  name_vi?: string | null;
  totalPositions?: number | null;
  totalHasAds?: number | null;
  totalNoAds?: number | null;
  positions?: readonly PosmReportPosition[] | null;
}

export interface PosmReportPosition extends Named {
  isBooked?: boolean | null;
  campaign?: readonly BookedCampaign[] | null;
}

/** A place of one campaign. */
export interface PosmCampaignPosition {
  position_name?: string | null;
  name_en?: string | null;
  name_vi?: string | null;
  /** 0: nothing was put up yet. */
  posm_qr_status?: number | null;
  position?: { width?: number | null; height?: number | null; image_url?: string | null } | null;
}

export interface StoreCampaign {
  store_id: number;
  campaign_id: number;
}

export const ListPosmApi = ({ store_id, name }: { store_id: number; name: string }) =>
  posmList<PosmChannelReport>(posmClient.get({ query: `/report/list/${store_id}`, variables: { name } }));

export const PositionListApi = ({ store_id, campaign_id }: StoreCampaign) =>
  posmList<PosmCampaignPosition>(
    posmClient.get({ query: `/report/positionList/${store_id}/${campaign_id}` }),
  );

export const CampaignDetailsApi = ({ store_id, campaign_id }: StoreCampaign) =>
  posmRecord<PosmReportCampaign>(
    posmClient.get({ query: `/report/campaignDetails/${store_id},${campaign_id}` }),
  );

/** Says that a store has got the posters of a campaign. Saying it twice changes nothing. */
export const ReceivePoster = ({ store_id, campaign_id }: StoreCampaign) =>
  posmRecord(
    posmClient.put({ query: `/report/updateReceivingStatus/${store_id}/${campaign_id}`, variables: {} }),
  );
