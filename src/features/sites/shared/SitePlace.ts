import type { MapPosition } from '@/platform/MapView.types';
import type { UploadFile } from '@/platform/UploadFile';

/** A province, district or ward. */
export interface Area {
  db_id: number;
  name: string;
}

/** Where premises are, as every form about some holds it. */
export interface SitePlace {
  province: Area | null;
  district: Area | null;
  ward: Area | null;
  street_no: string;
  street_name: string;
  position: MapPosition | null;
  /** What the map shows there. */
  location_image: UploadFile | null;
}

export const noPlace: SitePlace = {
  province: null,
  district: null,
  ward: null,
  street_no: '',
  street_name: '',
  position: null,
  location_image: null,
};

/** What a map gives back: the address only where the provider knows it, and the picture where one was taken. */
export interface PlaceOnMap {
  userPosition: MapPosition;
  streetName?: string;
  streetNumber?: string;
  locationImage?: UploadFile;
}

/** What the map says of a place takes over; what it doesn't know stays as it was typed. */
export const withPlaceOnMap = (
  { street_no, street_name }: Pick<SitePlace, 'street_no' | 'street_name'>,
  { userPosition, streetName, streetNumber, locationImage }: PlaceOnMap,
): Partial<SitePlace> => ({
  position: userPosition,
  street_no: streetNumber || street_no,
  street_name: streetName || street_name,
  location_image: locationImage ?? null,
});
