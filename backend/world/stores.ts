import type { Random } from './createRandom';
import { provinces, streets } from './places';

export interface Position {
  latitude: number;
  longitude: number;
}

interface CovidLevel {
  db_id: number;
  name: string;
  rank: number;
  color: string;
  description: string;
  content: string;
}

export interface Store extends Position {
  id: string;
  db_id: number;
  code: string;
  name: string;
  address: string;
  ward: string;
  district: string;
  province: string;
  status: number;
  open_time: string;
  close_time: string;
  priority: number;
  covidLevel: CovidLevel | null;
}

/** About 0.1 mm a step would be false precision: a phone's fix has five places at best. */
const rounded = (degrees: number) => Math.round(degrees * 1e5) / 1e5;

export function createStores(random: Random): Store[] {
  let lastId = 100;
  const stores = provinces.flatMap(({ name: province, code, stores: count, districts }) => {
    const centres = Object.entries(districts);
    return Array.from({ length: count }, (_, index): Store => {
      const [district, [latitude, longitude]] = centres[Math.floor((index * centres.length) / count)]!;
      const street = random.oneOf(streets);
      const number = random.whole(2, 480);
      const db_id = ++lastId;
      return {
        id: `Store-${db_id}`,
        db_id,
        code: `${code}${String(index + 1).padStart(3, '0')}`,
        name: `${number} ${street}`,
        address: `${number} ${street}`,
        ward: `Phường ${(db_id % 15) + 1}`,
        district,
        province,
        latitude: rounded(latitude + (random.next() - 0.5) / 50),
        longitude: rounded(longitude + (random.next() - 0.5) / 50),
        status: 1,
        open_time: '06:30',
        close_time: '22:30',
        priority: random.whole(1, 3),
        covidLevel: null,
      };
    });
  });

  // Two stores share a crossing, so that there is a place where the employee has to choose.
  const [, first, second] = stores;
  if (first && second) {
    second.latitude = rounded(first.latitude + 0.0003);
    second.longitude = first.longitude;
  }
  const [, , , alerted] = stores;
  if (alerted) alerted.covidLevel = orangeZone;
  return stores;
}

export const createDepot = (db_id: number): Store => ({
  id: `Store-${db_id}`,
  db_id,
  code: 'KHO-HCM',
  name: 'Kho trung tâm',
  address: 'Lô B2, đường số 3, KCN Tân Bình',
  ward: 'Phường Sơn Kỳ',
  district: 'Quận Tân Phú',
  province: 'TP. Hồ Chí Minh',
  latitude: 10.80731,
  longitude: 106.60942,
  status: 1,
  open_time: '06:00',
  close_time: '22:00',
  priority: 1,
  covidLevel: null,
});

const orangeZone: CovidLevel = {
  db_id: 3,
  name: 'Cam',
  rank: 3,
  color: '#f99930',
  description: 'Nguy cơ cao. Đeo khẩu trang và giữ khoảng cách khi tư vấn cho khách hàng.',
  content: [
    'Khu vực đang ở cấp độ 3 (nguy cơ cao).',
    '• Nhân viên đo thân nhiệt trước khi vào ca và đeo khẩu trang suốt ca làm.',
    '• Khử khuẩn quầy, bút ký và máy quét mỗi 2 giờ.',
    '• Mỗi lượt không quá 5 khách trong cửa hàng, đứng cách nhau 2 mét.',
    '• Khi có triệu chứng, báo ngay cho cửa hàng trưởng và ở nhà theo dõi.',
  ].join('\n'),
};

/** Metres between two positions; good enough within a country. */
export function distance(a: Position, b: Position) {
  const metresPerDegree = 111_320;
  const north = (a.latitude - b.latitude) * metresPerDegree;
  const east = (a.longitude - b.longitude) * metresPerDegree * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(north, east);
}
