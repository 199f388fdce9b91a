/*
 * Generates the referrals of a world and shapes them for the replies. Each one borrows province,
 * district and position from a store, picks a ward of that district, and gets an author and a
 * status by index. The candidate sites are built from the front of this same list, so changes to
 * its order or its draws reach them as well. The reward is derived from the owner's name when
 * asked for, not stored.
 */
import type { Dayjs } from 'dayjs';

import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { streets } from '../../world/places';
import { areaOf, areas, type Area } from './areas';

const statuses = ['FALSE', 'ASIGNED', 'PENDING', 'REJECT', 'DONE', 'SIGNED', 'UNDER_CON', 'OPENED'] as const;

/** What the employee who proposes premises tells of them. */
export interface Premises {
  street_no: string;
  street_name: string;
  city_id: number;
  district_id: number;
  ward_id: number;
  length: number;
  width: number;
  rental_area: number;
  facade_number: number;
  rental_price: number;
  owner_name: string;
  owner_phone: string;
  lat: number | null;
  lng: number | null;
  location_pictures: string[];
}

interface Person {
  name: string;
  member_id: string;
  phone: string;
}

export interface Referral extends Premises {
  id: number;
  status: (typeof statuses)[number];
  created_at: string;
  staff: Person;
  /** From when the development team has taken the premises on. */
  site: { store_type: string; ratings: { score: number | null }; staff: Person } | null;
}

const REFERRALS = 72;
/**
 * The empty last entry leaves some premises without an owner's name, so the lower reward occurs
 * too.
 */
const owners = ['Nguyễn Văn Thành', 'Trần Thị Kim Loan', 'Lê Quốc Hùng', 'Phạm Thị Bé', 'Đỗ Minh Trí', ''];
const storeTypes = ['Pharmacy', 'Drugstore', 'Super Drugstore'];

/**
 * Year first and zero-padded, so these texts sort in order of time.
 */
export const timeText = (time: Dayjs) => time.format('YYYY-MM-DD HH:mm:ss');
export const personOf = ({ name, employee_id, phone }: Employee): Person => ({
  name,
  member_id: employee_id,
  phone,
});

/**
 * The index wraps around: with 15 wards, index 17 picks the third. A parent without children would
 * give undefined despite the assertion.
 */
const childOf = (parent: Area, index: number) => {
  const children = areas.filter(({ parent_id }) => parent_id === parent.db_id);
  return children[index % children.length]!;
};

/** What was proposed in the last months, the newest first. */
export const referralsOf = perWorld((world: World) => {
  // The draws below share this generator, so their order is part of the data: one more or one
  // fewer shifts the values that follow.
  const random = createRandom(27);
  const { pharmacist, storeManager, areaManager } = world.people;
  const others = world.employees.filter(({ role }) => role === 'pharmacist').slice(1, 9);
  const authors = [pharmacist, storeManager, ...others];

  return Array.from({ length: REFERRALS }, (_, index): Referral => {
    // The two who show the app have proposed enough for several pages.
    const author = index % 2 === 0 ? authors[(index / 2) % 2]! : random.oneOf(others);
    // Needs at least 40 stores. With 72 referrals, the first 32 stores are used twice.
    const store = world.stores[index % 40]!;
    // Store and area are matched by name, so the store's province and district must be spelled as
    // in the list of places.
    const city = areas.find(({ type, name }) => type === 0 && name === store.province)!;
    const district = areas.find(
      ({ parent_id, name }) => parent_id === city.db_id && name === store.district,
    )!;
    const ward = childOf(district, index);
    const [length, width] = [random.whole(10, 28), random.whole(4, 12)];
    // The four newest are still untouched; after them the statuses go round by index, so index 4
    // is 'DONE' and index 8 is 'FALSE' again.
    const status = index < 4 ? 'FALSE' : statuses[index % statuses.length]!;
    // Any status but 'FALSE' brings a site with a store type and staff, and 'ASIGNED' leaves its
    // score null.
    const isTaken = status !== 'FALSE';
    // Ids fall from 1400 to 1329 while created_at goes back 31 hours at a time, starting 2 hours
    // ago, so both agree with newest first.
    const id = 1400 - index;
    return {
      id,
      status,
      street_no: String(random.whole(2, 480)),
      street_name: random.oneOf(streets),
      city_id: city.db_id,
      district_id: district.db_id,
      ward_id: ward.db_id,
      length,
      width,
      rental_area: length * width,
      facade_number: random.whole(1, 2),
      rental_price: random.whole(30, 180) * 500_000,
      owner_name: random.oneOf(owners),
      owner_phone: `09${random.whole(10_000_000, 99_999_999)}`,
      lat: store.latitude + 0.002,
      lng: store.longitude - 0.001,
      location_pictures: ['Bên phải', 'Chính diện', 'Bên trái'].map((view) => world.picture(`${view} ${id}`)),
      created_at: timeText(world.now().subtract(index * 31 + 2, 'hour')),
      staff: personOf(author),
      site: isTaken
        ? {
            store_type: storeTypes[index % storeTypes.length]!,
            ratings: { score: status === 'ASIGNED' ? null : random.whole(45, 96) },
            staff: personOf(areaManager),
          }
        : null,
    };
  });
});

/** More is paid for premises whose owner can be called by name. */
export const rewardOf = ({ owner_name }: Premises) => (owner_name ? 10_000_000 : 5_000_000);

/** A referral as the service gives it. */
export function referralRecord(referral: Referral) {
  // The spread keeps the numeric area ids, and the names are added beside them. The price follows
  // the current owner name, so filling one in later raises it from 5,000,000 to 10,000,000.
  const [city, district, ward] = [referral.city_id, referral.district_id, referral.ward_id].map(areaOf);
  const street = `${referral.street_no} ${referral.street_name}`;
  return {
    ...referral,
    city: { name: city?.name },
    district: { name: district?.name },
    ward: { name: ward?.name },
    address: [street, ward?.name, district?.name, city?.name].join(', '),
    referral_price: { price: rewardOf(referral) },
  };
}
