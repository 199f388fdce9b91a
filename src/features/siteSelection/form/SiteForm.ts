import { noPhotos, type Photos } from '@/features/sites/shared/PremisesPhotos';
import { readSize, sizeText } from '@/features/sites/shared/readSize';
import { noPlace, type Area, type SitePlace } from '@/features/sites/shared/SitePlace';
import { systemAlert } from '@/platform/systemAlert';

import type { WholeSite } from '../siteById';

/** The sizes are as typed. */
export interface SiteForm extends SitePlace {
  width: string;
  length: string;
  rental_area: string;
  /** In đồng a month. */
  rental_price: number | null;
  owner_name: string;
  owner_phone: string;
  store_type: string;
  include_vat: string;
  cluster_type: readonly string[];
  photos: Photos;
}

export const emptyForm: SiteForm = {
  ...noPlace,
  width: '',
  length: '',
  rental_area: '',
  rental_price: null,
  owner_name: '',
  owner_phone: '',
  store_type: '',
  include_vat: '',
  cluster_type: [],
  photos: noPhotos,
};

const areaOf = (area?: { db_id: number; name?: string | null } | null): Area | null =>
  area ? { db_id: area.db_id, name: area.name ?? '' } : null;

export const formOf = (site: WholeSite): SiteForm => ({
  ...emptyForm,
  province: areaOf(site.city),
  district: areaOf(site.district),
  ward: areaOf(site.ward),
  street_no: site.street_no ?? '',
  street_name: site.street_name ?? '',
  position: site.lat && site.lng ? { latitude: site.lat, longitude: site.lng } : null,
  width: sizeText(site.width),
  length: sizeText(site.length),
  rental_area: sizeText(site.rental_area),
  rental_price: site.rental_price || null,
  owner_name: site.owner_name ?? '',
  owner_phone: site.owner_phone ?? '',
  store_type: site.store_type ?? '',
  include_vat: site.include_vat ?? '',
  cluster_type: site.cluster_type ?? [],
  photos: noPhotos.map((none, index) => site.location_pictures?.[index] ?? none),
});

/** The tabs of the form that hold something to fill in. */
const formTabs = { information: 0, owner: 1 } as const;

/**
 * What the service gets of a site. While something is missing, an alert says what, `onMissing` hears in which tab, and
 * there is nothing to send.
 */
export function checkAndCreateVariablesWhenCreateSite(form: SiteForm, onMissing?: (tab: number) => void) {
  const { province, district, ward, position, rental_price, store_type, include_vat } = form;
  const [street_no, street_name, owner_name, owner_phone] = [
    form.street_no,
    form.street_name,
    form.owner_name,
    form.owner_phone,
  ].map((text) => text.trim()) as [string, string, string, string];
  const [width, length, rental_area] = [form.width, form.length, form.rental_area].map(readSize);

  function miss(message: string, tab: number = formTabs.information) {
    void systemAlert(message);
    onMissing?.(tab);
    return undefined;
  }

  if (!province || !district || !ward || !street_no || !street_name)
    return miss('Vui lòng điền đầy đủ thông tin địa chỉ mặt bằng !');
  if (!position) return miss('Vui lòng chọn địa điểm mặt bằng !');
  if (!width || !length || !rental_area)
    return miss('Vui lòng nhập đầy đủ kích thước mặt bằng(dài, rộng, diện tích) !');
  if (!owner_name || !owner_phone)
    return miss('Vui lòng điền đầy đủ thông tin chủ mặt bằng(Họ tên, số điện thoại)', formTabs.owner);
  if (!store_type) return miss('Vui lòng chọn loại cửa hàng');
  if (form.cluster_type.length === 0) return miss('Vui lòng chọn cluster type');
  if (!include_vat) return miss('Vui lòng chọn Include VAT');
  if (!rental_price) return miss('Vui lòng nhập rental price');

  return {
    province_id: province.db_id,
    district_id: district.db_id,
    ward_id: ward.db_id,
    street_no,
    street_name,
    lat: position.latitude,
    lng: position.longitude,
    width,
    length,
    rental_area,
    owner_name,
    owner_phone,
    cluster_type: form.cluster_type,
    rental_price,
    include_vat,
    store_type,
  };
}

export type SiteContent = NonNullable<ReturnType<typeof checkAndCreateVariablesWhenCreateSite>>;
