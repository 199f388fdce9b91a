interface Picture {
  image_url: string;
}

/** A place for advertising material, as the POSM service tells it when its code was scanned. */
export interface PosmScanRecord {
  /** 0 where the code is the place's own, anything else where it is the material's. */
  type?: number;
  Position: PosmPosition;
  /** What is to hang there now. */
  Campaign?: PosmCampaign | null;
}

export interface PosmPosition {
  id: number;
  name: string;
  channel?: { name_vi?: string | null; name_en?: string | null } | null;
  /** Empty until somebody has measured it. */
  width?: number | null;
  height?: number | null;
  image_url?: string | null;
  /** The material as it hangs there. */
  images_actual?: readonly Picture[] | null;
}

export interface PosmCampaign {
  name?: string | null;
  start_time?: string | null;
  end_time?: string | null;
  images_campaign?: readonly Picture[] | null;
  campaign_brands?: readonly AdvertisingPermit[] | null;
  /** 0: not put up yet. */
  pivot?: { posm_qr_status?: number | null } | null;
}

/** Each brand of a campaign has one. */
interface AdvertisingPermit {
  pdf_file_name: string;
  modified_pdf_file_url: string;
  product_start_time?: string | null;
  product_end_time?: string | null;
}

export const addressesOf = (pictures?: readonly Picture[] | null) =>
  (pictures ?? []).flatMap(({ image_url }) => image_url || []);
