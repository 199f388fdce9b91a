import type { SentFile } from '@/data/multipart';
import type { MapPosition } from '@/platform/MapView.types';

interface Person {
  name?: string | null;
  member_id?: string | null;
  phone?: string | null;
}

interface Named {
  name?: string | null;
}

/** Premises that an employee has proposed for a new store. */
export interface ReferralSite {
  id: number | string;
  status?: string | null;
  address?: string | null;
  street_no?: string | null;
  street_name?: string | null;
  city_id?: number | null;
  district_id?: number | null;
  ward_id?: number | null;
  city?: Named | null;
  district?: Named | null;
  ward?: Named | null;
  /** In metres, the area in square metres. */
  length?: number | null;
  width?: number | null;
  rental_area?: number | null;
  /** How many streets the premises face. */
  facade_number?: number | null;
  /** In đồng a month. */
  rental_price?: number | null;
  owner_name?: string | null;
  owner_phone?: string | null;
  lat?: number | string | null;
  lng?: number | string | null;
  location_pictures?: readonly string[] | null;
  referral_price?: { price?: number | null } | null;
  created_at?: string | null;
  staff?: Person | null;
  /** What the development team made of it. */
  site?: {
    store_type?: string | null;
    ratings?: { score?: number | null } | null;
    staff?: Person | null;
  } | null;
}

/** What is sent of premises, in the order in which the service reads it. */
export interface ReferralContent {
  street_name: string;
  street_no: string;
  city_id: number | null;
  district_id: number | null;
  ward_id: number | null;
  length: number;
  width: number;
  rental_area: number;
  owner_name: string;
  owner_phone: string;
  rental_price: number;
  lat: number | null;
  lng: number | null;
  facade_number: number;
  location_pictures: readonly SentFile[];
}

export function positionOf({ lat, lng }: Pick<ReferralSite, 'lat' | 'lng'>): MapPosition | null {
  const [latitude, longitude] = [Number(lat), Number(lng)];
  return latitude && longitude ? { latitude, longitude } : null;
}

/** A record as it would be sent unchanged: an update carries all of it. */
export const contentOf = (site: ReferralSite): ReferralContent => {
  const position = positionOf(site);
  return {
    street_name: site.street_name ?? '',
    street_no: site.street_no ?? '',
    city_id: site.city_id ?? null,
    district_id: site.district_id ?? null,
    ward_id: site.ward_id ?? null,
    length: Number(site.length ?? 0),
    width: Number(site.width ?? 0),
    rental_area: Number(site.rental_area ?? 0),
    owner_name: site.owner_name ?? '',
    owner_phone: site.owner_phone ?? '',
    rental_price: Number(site.rental_price ?? 0),
    lat: position?.latitude ?? null,
    lng: position?.longitude ?? null,
    facade_number: Number(site.facade_number ?? 0),
    location_pictures: site.location_pictures ?? [],
  };
};
