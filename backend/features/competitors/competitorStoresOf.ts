/*
 * Invents the chains and 23 of their newly opened stores. Each of those is placed beside one of
 * our own stores, whose province and district are looked up among the areas to get matching ids
 * and a ward. The resulting array is the live list that the answers search and extend at the
 * front.
 */
import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import { streets } from '../../world/places';
import { areas } from '../sites/areas';

/** The chains that the made-up market has besides our own. */
export const competitors = [
  ['Nhà thuốc Sao Mai Xanh', 'Chuỗi nhà thuốc ở các thành phố lớn'],
  ['Dược phẩm Hạnh Nguyên', 'Chuỗi nhà thuốc gần bệnh viện'],
  ['Nhà thuốc Bốn Mùa Khoẻ', 'Chuỗi nhà thuốc trong khu dân cư'],
  ['Siêu thị thuốc Lá Sen', 'Cửa hàng lớn, có mỹ phẩm và thực phẩm chức năng'],
  ['Nhà thuốc Tâm Hoà Phát', 'Chuỗi nhỏ ở các tỉnh miền Nam'],
].map(([name, description], index) => ({
  id: `Competitor-${index + 1}`,
  db_id: index + 1,
  name: name!,
  description,
}));

/**
 * The area names are optional and their ids nullable, since a report may come without them.
 */
export interface CompetitorStore {
  id: string;
  db_id: number;
  address: string;
  province?: string;
  district?: string;
  ward?: string;
  province_id: number | null;
  district_id: number | null;
  ward_id: number | null;
  opened_at: string | null;
  latitude: number;
  longitude: number;
  description: string | null;
  competitor: (typeof competitors)[number];
  images: string[];
  type: string;
}

const STORES = 23;

/** What employees have seen open in the last months, the latest record first. */
export const competitorStoresOf = perWorld((world: World): CompetitorStore[] => {
  const random = createRandom(57);
  return Array.from({ length: STORES }, (_, index) => {
    // Takes every third store, so the world needs at least 67 of them for index 22 to find number
    // 66.
    const near = world.stores[index * 3]!;
    const province = areas.find(({ type, name }) => type === 0 && name === near.province)!;
    // The search stays within the province, as a district of the same name may exist in another
    // one.
    const district = areas.find(
      ({ parent_id, name }) => parent_id === province.db_id && name === near.district,
    )!;
    // The wards are taken in turn, which requires a district to have more wards than the index %
    // 15 that falls to it.
    const ward = areas.filter(({ parent_id }) => parent_id === district.db_id)[index % 15]!;
    // Runs from 180 down to 158, so the first and latest record has the highest id.
    const db_id = 180 - index;
    const street = [String(random.whole(2, 400)), random.oneOf(streets)];
    // Indexes 7 and 15 have no opening date. The others opened index * 4 + 1 days ago, from
    // yesterday back to 89 days. The shift of 0.001 degrees, about 100 metres, keeps the
    // competitor from lying exactly on our own store on a map.
    return {
      id: `CompetitorStore-${db_id}`,
      db_id,
      address: [...street, district.name, ward.name, province.name].join(', '),
      province: province.name,
      district: district.name,
      ward: ward.name,
      province_id: province.db_id,
      district_id: district.db_id,
      ward_id: ward.db_id,
      opened_at:
        index % 8 === 7
          ? null
          : world
              .now()
              .subtract(index * 4 + 1, 'day')
              .format('YYYY-MM-DD'),
      latitude: near.latitude + 0.001,
      longitude: near.longitude + 0.001,
      description: index % 2 ? null : 'Đang giảm giá khai trương',
      competitor: random.oneOf(competitors),
      images: ['Bản đồ', 'Chính diện', 'Bên phải'].map((view) => world.picture(`${view} ${db_id}`)),
      type: 'OPEN_NEW',
    };
  });
});
