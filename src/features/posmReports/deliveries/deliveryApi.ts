/*
 * Holds the shapes of the delivery records and the calls for them, through posmClient. The reads
 * go from wide to narrow: a store's campaigns, one campaign's materials, one material with its
 * receipts. The upload then adds a receipt to such a material.
 */
import { appendFiles } from '@/data/multipart';
import { posmClient } from '@/data/rest/clients';
import { posmList, posmRecord } from '@/features/posm/shared/posmResult';
import type { UploadFile } from '@/platform/UploadFile';

import type { BookedCampaign } from '../reportApi';

/** A campaign whose material is sent to a store. */
export interface PosmDeliveryCampaign extends BookedCampaign {
  id: number;
  status?: number | null;
}

/**
 * Either may be missing, so check both before subtracting: 10 allocated and 4 received leave 6.
 */
export interface Quantities {
  allocation_quantity?: number | null;
  received_quantity?: number | null;
}

/** One kind of a campaign's material. */
export interface PosmCampaignDelivery extends Quantities {
  /**
   * The id that DetailCampaignDeliveryApi and a new receipt take; it is not the campaign's.
   */
  id: number;
  delivery?: { name?: string | null; modified_image_url?: string | null } | null;
}

export interface PosmDeliveryHistoryEntry {
  id: number;
  created_at?: string | null;
  /**
   * Comes as a number or as text, while receiveDelivery has the employee's id as text.
   */
  employee_id?: string | number | null;
  employee_name?: string | null;
  quantity?: number | null;
  modified_image_url?: string | null;
}

interface PosmCampaignDeliveries {
  name?: string | null;
  campaign_delivery?: readonly PosmCampaignDelivery[] | null;
}

export interface PosmCampaignDeliveryDetail extends Quantities {
  campaign?: { name?: string | null } | null;
  histories?: readonly PosmDeliveryHistoryEntry[] | null;
}

interface Search {
  store_id: number;
  /** None asks for the campaigns in any state. */
  status: number | null;
  name: string;
}

/**
 * The store goes into the path; status and name are sent as variables.
 */
export const ListDeliveryPosmApi = ({ store_id, ...variables }: Search) =>
  posmList<PosmDeliveryCampaign>(
    posmClient.get({ query: `/mobile/posm/delivery/list/${store_id}`, variables }),
  );

/**
 * The store comes first in the path: store 5 and campaign 9 ask for /mobile/delivery/detail/5/9.
 * Both are numbers, so the compiler would not notice a swap.
 */
export const DetailDeliveryPosmApi = ({ id, storeId }: { id: number; storeId: number }) =>
  posmRecord<PosmCampaignDeliveries>(posmClient.get({ query: `/mobile/delivery/detail/${storeId}/${id}` }));

export const DetailCampaignDeliveryApi = ({ id }: { id: number }) =>
  posmRecord<PosmCampaignDeliveryDetail>(
    posmClient.get({ query: `/mobile/delivery/campaignDelivery/${id}` }),
  );

export interface NewReceipt {
  /** The delivery's. */
  id: number;
  quantity: number;
  image: UploadFile;
}

export async function UpdateDeliveryPosmApi({ id, quantity, image }: NewReceipt) {
  // Awaited, because the fields below are added to the form that it resolves with.
  const variables = await appendFiles(new FormData(), { image });
  variables.append('id', String(id));
  variables.append('quantity', String(quantity));
  return posmRecord(posmClient.postFormData({ query: '/mobile/posm/delivery/update', variables }));
}
