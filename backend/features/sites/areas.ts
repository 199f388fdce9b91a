/*
 * Flattens the provinces and their districts into one list of areas linked by parent_id, with 15
 * made-up wards per district.
 */
import { provinces } from '../../world/places';

export interface Area {
  db_id: number;
  /** 0 for provinces, 1 for districts, 2 for wards. */
  type: number;
  parent_id: number | null;
  name: string;
}

const WARDS = 15;

const area = (db_id: number, type: number, parent_id: number | null, name: string): Area => ({
  db_id,
  type,
  parent_id,
  name,
});

/** All provinces, their districts, and the wards of these. */
export const areas: readonly Area[] = provinces.flatMap((province, index) => {
  const provinceId = index + 1;
  return [
    area(provinceId, 0, null, province.name),
    ...Object.keys(province.districts).flatMap((district, place) => {
      // Ids nest by hundreds: the third district of province 2 is 202 and its first ward 20200.
      // They stay distinct while a province has at most 100 districts.
      const districtId = provinceId * 100 + place;
      return [
        area(districtId, 1, provinceId, district),
        ...Array.from({ length: WARDS }, (_, ward) =>
          area(districtId * 100 + ward, 2, districtId, `Phường ${ward + 1}`),
        ),
      ];
    }),
  ];
});

/**
 * Number lets form text such as '202' match; anything unknown gives undefined.
 */
export const areaOf = (id: unknown) => areas.find(({ db_id }) => db_id === Number(id));
