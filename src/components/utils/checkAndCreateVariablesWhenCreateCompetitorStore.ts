import { systemAlert } from '@/platform/systemAlert';

export interface CompetitorStoreForm {
  province_id?: number | null;
  district_id?: number | null;
  ward_id?: number | null;
  street_no?: string | null;
  street_name?: string | null;
  province?: string | null;
  district?: string | null;
  ward?: string | null;
  lat?: number | null;
  lng?: number | null;
  competitorChoose?: { db_id: number } | null;
  description?: string | null;
  opened_at?: string | null;
}

/** What the form of a competitor's new store sends; nothing, after an alert, while something is missing. */
export function checkAndCreateVariablesWhenCreateCompetitorStore(form: CompetitorStoreForm) {
  const { province_id, district_id, ward_id, street_no, street_name, lat, lng, competitorChoose } = form;
  if (!province_id || !district_id || !ward_id || !street_no || !street_name) {
    systemAlert('Vui lòng điền đầy đủ thông tin địa chỉ mặt bằng !');
    return undefined;
  }
  if (!lat || !lng) {
    systemAlert('Vui lòng chọn địa điểm mặt bằng !');
    return undefined;
  }
  if (!competitorChoose) {
    systemAlert('Vui lòng chọn đối thủ !');
    return undefined;
  }
  return {
    province_id,
    district_id,
    ward_id,
    latitude: lat,
    longitude: lng,
    description: form.description,
    competitor_id: competitorChoose.db_id,
    address: [street_no, street_name, form.district, form.ward, form.province].join(', '),
    opened_at: form.opened_at,
  };
}
