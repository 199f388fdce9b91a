import type { Call } from '../../defineFeature';
import { pageFrom1 } from '../../replies';
import type { World } from '../../world/createWorld';
import { referralRecord, referralsOf, type Referral } from './referralsOf';

interface Search {
  limit?: number | null;
  page?: number | null;
  search?: string | null;
  status?: readonly number[] | null;
  province_id?: number | null;
  district_id?: number | null;
}

const names = ['Mới', 'Đang đàm phán', 'Đã duyệt', 'Đã ký', 'Đã huỷ', 'Hoàn tất'];

const statusOf: Record<Referral['status'], number> = {
  FALSE: 0,
  ASIGNED: 1,
  PENDING: 1,
  DONE: 2,
  SIGNED: 3,
  REJECT: 4,
  UNDER_CON: 5,
  OPENED: 5,
};

const surroundings = [
  'has_tree',
  'has_hawker',
  'has_office',
  'has_school',
  'has_factory',
  'has_hospitals',
  'has_coach_station',
  'has_construction_permit',
  'has_churches_temples',
];

/** A referral as the main service gives it. */
function storeSite(referral: Referral) {
  const { id, lat, lng } = referral;
  const db_status = statusOf[referral.status];
  return {
    db_id: id,
    code: `MB${id}`,
    address: referralRecord(referral).address,
    status: names[db_status],
    db_status,
    images: referral.location_pictures,
    area: referral.rental_area,
    frontage: referral.facade_number,
    price: referral.rental_price,
    latitude: lat,
    longitude: lng,
    width: referral.width,
    length: referral.length,
    ...Object.fromEntries(surroundings.map((name, index) => [name, (id + index) % 3 ? 'Không' : 'Có'])),
  };
}

/** The lists that the main service has of what was proposed. */
export function storeSiteAnswers(world: World) {
  const find = (referrals: readonly Referral[], { page, limit, search, ...filter }: Search) =>
    pageFrom1(
      referrals.filter(
        (referral) =>
          referralRecord(referral)
            .address.toLowerCase()
            .includes((search ?? '').trim().toLowerCase()) &&
          (!filter.status || filter.status.includes(statusOf[referral.status])) &&
          (!filter.province_id || referral.city_id === filter.province_id) &&
          (!filter.district_id || referral.district_id === filter.district_id),
      ),
      page,
      limit,
    ).map(storeSite);

  return {
    storeSite: (search: Search) => find(referralsOf(world), search),
    myStoreSite: (search: Search, { employee }: Call) =>
      find(
        referralsOf(world).filter(({ staff }) => staff.member_id === employee.employee_id),
        search,
      ),
  };
}
