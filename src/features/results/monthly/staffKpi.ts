import type { Dayjs } from 'dayjs';

import { kpiStoreClient } from '@/data/rest/clients';
import { hasData, restResult } from '@/data/rest/restResult';

/** The service chooses the colour. */
interface KpiCell {
  value?: string | number | null;
  color?: string;
}

export interface KpiLine {
  title?: string;
  personal?: KpiCell | null;
  store?: KpiCell | null;
  /** The employee beside the store, and beside the area. */
  compare_nt?: KpiCell | null;
  compare_kv?: KpiCell | null;
}

export interface StaffKpiRow {
  id: number | string;
  title: string;
  actually?: KpiLine | null;
  goal?: { title?: string; personal?: string | number | null } | null;
  percent?: KpiLine | null;
}

/** The KPIs of whoever is signed in; nothing for a month without any. */
export async function GetKPI(_staffId: string, month: Dayjs) {
  const call = kpiStoreClient.get({
    query: '/staff-kpi',
    variables: { month: month.format('MM'), year: month.format('YYYY') },
  });
  const { records } = await restResult<StaffKpiRow>(call, hasData);
  return records?.length ? records : null;
}
