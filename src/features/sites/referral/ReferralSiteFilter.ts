import type { Areas } from '../shared/AreaFields';

/** What a list of proposed premises is narrowed to. */
export interface ReferralSiteFilter extends Pick<Areas, 'province' | 'district'> {
  /** Codes of `statusReferalSite`. */
  valueStatus: readonly string[];
  ownerName: string | null;
  /** Who proposed them. */
  employeeName: string | null;
  employeeId: string | null;
  /** Who is in charge of them. */
  staffName: string | null;
  staffId: string | null;
}

export const wholeFilter: ReferralSiteFilter = {
  valueStatus: [],
  province: null,
  district: null,
  ownerName: null,
  employeeName: null,
  employeeId: null,
  staffName: null,
  staffId: null,
};

/** As the service takes it. */
export const queryOf = (filter: ReferralSiteFilter) => ({
  'filter[multis_status]': filter.valueStatus.join(','),
  'filter[city_id]': filter.province?.db_id,
  'filter[district_id]': filter.district?.db_id,
  'filter[owner_name]': filter.ownerName,
  'filter[site.staff.member_id]': filter.staffId,
  'filter[site.staff.name]': filter.staffName,
  'filter[user.member_id]': filter.employeeId,
  'filter[user.name]': filter.employeeName,
});
