/*
 * Lets employees look up competing chains and the stores those have opened, and report a new one.
 * Both store handlers share the array from competitorStoresOf, so a report shows up first in the
 * next search.
 */
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { areaOf } from '../sites/areas';
import { competitors, competitorStoresOf, type CompetitorStore } from './competitorStoresOf';

/**
 * Serves both queries. A filter that is null or left out does not narrow the result.
 */
interface Search {
  page?: number | null;
  limit?: number | null;
  name_like?: string | null;
  id?: number | null;
  competitor_id?: number | null;
  address_like?: string | null;
}

interface Sent extends Pick<CompetitorStore, 'address' | 'latitude' | 'longitude'> {
  competitor_id: number;
  province_id?: number | null;
  district_id?: number | null;
  ward_id?: number | null;
  opened_at?: string | null;
  description?: string | null;
}

/**
 * The page size for stores when the caller names none.
 */
const LIMIT = 256;
/**
 * An empty or missing search text matches everything, since every string includes the empty one.
 * Spaces around it and letter case are ignored, so " SEN " finds "Siêu thị thuốc Lá Sen".
 */
const holds = (text: string, wanted?: string | null) =>
  text.toLowerCase().includes((wanted ?? '').trim().toLowerCase());

/** The stores that other chains have opened, as employees have seen them. */
export default defineFeature((world) => {
  const stores = competitorStoresOf(world);
  return {
    query: {
      competitor: ({ name_like, page, limit }: Search) =>
        pageFrom1(
          competitors.filter(({ name }) => holds(name, name_like)),
          page,
          limit,
        ),
      competitorStoreOpenNew: ({ id, competitor_id, address_like, page, limit }: Search) =>
        pageFrom1(
          stores.filter(
            ({ db_id, competitor, address }) =>
              (id == null || db_id === id) &&
              (competitor_id == null || competitor.db_id === competitor_id) &&
              holds(address, address_like),
          ),
          page,
          limit ?? LIMIT,
        ),
    },
    mutation: {
      createCompetitorStoreOpenNew({ competitor_id, ...sent }: Sent, { files }: Call) {
        const competitor = competitors.find(({ db_id }) => db_id === competitor_id);
        if (!competitor) throw new Refusal('Đối thủ này không có trong danh sách');
        if (!sent.address.trim()) throw new Refusal('Vui lòng nhập địa chỉ cửa hàng');
        // Ids that were left out become null, because a stored record has null and not undefined
        // for an unknown area.
        const { province_id = null, district_id = null, ward_id = null } = sent;
        // What was sent is spread first, so that the id, type and images set here win over fields
        // of the same name. The highest db_id in use, at first 180, is passed to newId because the
        // invented records were numbered without it. An empty date or description is stored as
        // null.
        const created: CompetitorStore = {
          ...sent,
          ...world.newId('CompetitorStore', Math.max(...stores.map(({ db_id }) => db_id))),
          competitor,
          province_id,
          district_id,
          ward_id,
          province: areaOf(province_id)?.name,
          district: areaOf(district_id)?.name,
          ward: areaOf(ward_id)?.name,
          opened_at: sent.opened_at || null,
          description: sent.description || null,
          images: files.map(({ url }) => url),
          type: 'OPEN_NEW',
        };
        stores.unshift(created);
        return created;
      },
    },
  };
});
