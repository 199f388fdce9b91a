/*
 * Serves the REST routes through which staff propose premises and follow their bonuses, and
 * managers look through the proposals. The routes share one array of referrals, which posting
 * extends and editing changes in place. Roles decide access: staff list their own referrals,
 * managers list them all. Both posting and editing pass the sent form through read, which turns
 * its text into typed premises or throws before anything is stored.
 */
import type { Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { World } from '../../world/createWorld';
import type { Role } from '../../world/employees';
import { areaOf } from './areas';
import { referralFaq } from './referralFaq';
import {
  personOf,
  referralRecord,
  referralsOf,
  rewardOf,
  timeText,
  type Premises,
  type Referral,
} from './referralsOf';

/**
 * Form fields arrive as text, numbers included; the pictures alone are a list.
 */
type Sent = { [Field in keyof Omit<Premises, 'location_pictures'>]?: string } & {
  location_pictures?: string[];
};

/**
 * A role missing here, or any added later without an entry, is refused by roleOf with a 403.
 */
const roles: Partial<Record<Role, 'STAFF' | 'MANAGER'>> = {
  pharmacist: 'STAFF',
  storeManager: 'STAFF',
  warehouse: 'STAFF',
  areaManager: 'MANAGER',
};

const success = (data: unknown) => ({ status: 'success', data });
/**
 * An absent or blank search text matches everything, since each string contains the empty one.
 */
const holds = (text: string, wanted = '') => text.toLowerCase().includes(wanted.trim().toLowerCase());

const PHOTOS = 3;

/** The service that takes what employees propose, and pays them for it. */
export function referralAnswers(world: World) {
  const referrals = referralsOf(world);

  function roleOf({ employee }: Call) {
    const role = roles[employee.role];
    if (!role) throw new Refusal('Bạn không có quyền giới thiệu mặt bằng', 403);
    return role;
  }

  const ownOf = (call: Call) =>
    referrals.filter(({ staff }) => staff.member_id === call.employee.employee_id);

  // Rejected referrals earn nothing; the others count whatever their status. Two with an owner
  // name and one without add up to 25,000,000.
  const bonusesOf = (call: Call) => ({
    bonuses: ownOf(call)
      .filter(({ status }) => status !== 'REJECT')
      .reduce((sum, referral) => sum + rewardOf(referral), 0),
  });

  // Validates the whole form before it returns, so callers can store the result without a
  // half-applied change.
  function read(sent: Sent, photos: string[]): Premises {
    // Refuses a field that is missing, not a number, zero or negative; name is put at the start of
    // the message.
    const number = (field: keyof Omit<Sent, 'location_pictures'>, name: string) => {
      const value = Number(sent[field]);
      if (!sent[field] || !(value > 0)) throw new Refusal(`${name} không hợp lệ`);
      return value;
    };
    const text = (field: keyof Omit<Sent, 'location_pictures'>, name: string) => {
      const value = sent[field]?.trim();
      if (!value) throw new Refusal(`Vui lòng nhập ${name}`);
      return value;
    };
    // The ids must belong together: ward 10000 is accepted with district 100 and province 1, but
    // not with district 101.
    const [city, district, ward] = [sent.city_id, sent.district_id, sent.ward_id].map(areaOf);
    if (!city || district?.parent_id !== city.db_id || ward?.parent_id !== district.db_id)
      throw new Refusal('Khu vực của mặt bằng không hợp lệ');
    // Counts new uploads when posting, but the picture list sent in the form when editing.
    if (photos.length < PHOTOS) throw new Refusal('Mặt bằng cần ít nhất 3 hình');
    return {
      street_no: text('street_no', 'số nhà'),
      street_name: text('street_name', 'tên đường'),
      city_id: city.db_id,
      district_id: district.db_id,
      ward_id: ward.db_id,
      length: number('length', 'Chiều dài'),
      width: number('width', 'Chiều ngang'),
      rental_area: number('rental_area', 'Diện tích'),
      rental_price: number('rental_price', 'Giá thuê'),
      facade_number: Number(sent.facade_number) || 0,
      owner_name: sent.owner_name?.trim() ?? '',
      owner_phone: text('owner_phone', 'số điện thoại chủ nhà'),
      lat: sent.lat ? Number(sent.lat) : null,
      lng: sent.lng ? Number(sent.lng) : null,
      location_pictures: photos,
    };
  }

  return {
    'GET /site-selection/api/v1/site/employee-role': (_: object, call: Call) =>
      success({ role: roleOf(call), faq: referralFaq, bonus: bonusesOf(call) }),
    'GET /site-selection/api/v1/site/total-bonuses': (_: object, call: Call) => success(bonusesOf(call)),
    'GET /site-selection/api/v1/site/faq-contact': () => success(referralFaq),

    'GET /site-selection/api/v1/site/referral-site'(search: Record<string, string>, call: Call) {
      // Several statuses come separated by commas. Splitting an empty text gives one empty entry,
      // which filter(Boolean) drops so that no status means all of them.
      const statuses = (search['filter[multis_status]'] ?? '').split(',').filter(Boolean);
      const isArea = (id: number, wanted?: string) => !wanted || id === Number(wanted);
      // roleOf runs first and throws for roles without access, so nobody else reaches the list.
      const found = (roleOf(call) === 'STAFF' ? ownOf(call) : referrals).filter(
        ({ status, city_id, district_id, owner_name, staff, site }) =>
          (statuses.length === 0 || statuses.includes(status)) &&
          isArea(city_id, search['filter[city_id]']) &&
          isArea(district_id, search['filter[district_id]']) &&
          holds(owner_name, search['filter[owner_name]']) &&
          holds(staff.name, search['filter[user.name]']) &&
          holds(staff.member_id, search['filter[user.member_id]']) &&
          holds(site?.staff.name ?? '', search['filter[site.staff.name]']) &&
          holds(site?.staff.member_id ?? '', search['filter[site.staff.member_id]']),
      );
      // With 10 per page, 25 matches give a last page of 3; no matches still give 1. The total
      // counts matches before paging.
      const size = Number(search.per_page ?? 10);
      return success({
        data: pageFrom1(found, search.page, size).map(referralRecord),
        total: found.length,
        last_page: Math.max(1, Math.ceil(found.length / size)),
      });
    },

    'POST /site-selection/api/v1/site/referral-site'(sent: Sent, call: Call) {
      // Managers pass roleOf but may not propose, hence this second check.
      if (roleOf(call) !== 'STAFF') throw new Refusal('Bạn không có quyền giới thiệu mặt bằng', 403);
      const premises = read(
        sent,
        call.files.map(({ url }) => url),
      );
      // The status starts as 'FALSE' with no site, the same pairing that the generated referrals
      // keep.
      const created: Referral = {
        ...premises,
        id: world.newId('ReferralSite', Math.max(...referrals.map(({ id }) => id))).db_id,
        status: 'FALSE',
        created_at: timeText(world.now()),
        staff: personOf(call.employee),
        site: null,
      };
      referrals.unshift(created);
      return success(referralRecord(created));
    },

    'POST /site-selection/api/v1/site/referral-site/:id'(
      { id, _method, location_pictures = [], ...sent }: Sent & { id: string; _method?: string },
      call: Call,
    ) {
      // An edit travels as a POST that carries _method 'PUT'; anything else is refused.
      if (_method !== 'PUT') throw new Refusal('Yêu cầu không hợp lệ');
      // Searching among the caller's own referrals makes somebody else's id look the same as an
      // unknown one.
      const found = ownOf(call).find((referral) => referral.id === Number(id));
      if (!found) throw new Refusal('Không tìm thấy mặt bằng này');
      // read returns the Premises fields alone, so id, status, author, creation time and site
      // survive the edit.
      return success(referralRecord(Object.assign(found, read(sent, location_pictures))));
    },
  };
}
