import { graphql } from 'relay-runtime';

import type { StaffCommissionGraphqlListCommissionQuery as ListCommission } from '@/__generated__/StaffCommissionGraphqlListCommissionQuery.graphql';
import type { StoreKpiRevenueBiQuery as StoreKpi } from '@/__generated__/StoreKpiRevenueBiQuery.graphql';
import type { RestAnswer } from '@/store/RestAnswer';

import { runOperation } from '../graphql/runOperation';
import {
  commissionsClient,
  liquidationClient,
  salaryClient,
  storeSupportHotlineClient,
} from '../rest/clients';
import { hasData, restResult, saysCode200, type Asker } from '../rest/restResult';
import { ServiceError } from '../ServiceError';

interface Staff {
  staff_id: string;
}

/** Days are "YYYY-MM-DD". */
interface Period {
  from_date: string;
  to_date: string;
}

export interface CommissionEstimate {
  commission?: number | null;
}

export interface CommissionStar {
  total_star?: number | null;
  commission?: number | null;
}

export interface LiquidationBonus {
  details?: { date: string; total: number }[] | null;
}

export interface DeliveryReport {
  total_order?: number | null;
  commission?: number | null;
}

/** What was aimed at on a day, and the bonus for it. */
export interface CommissionTarget {
  date: string;
  target?: number | null;
  commission?: number | null;
}

/** One month's salary, in its parts. */
export interface StaffSalary {
  gross_salary?: number | null;
  seniority_allowance?: number | null;
  attractive_allowance?: number | null;
  responsibility_allowance?: number | null;
  parking_fee?: number | null;
  bonus?: number | null;
  mystery_shopper?: number | null;
  over_time?: number | null;
}

/** What `queryListCommission` answers, once its JSON text is read. */
export interface CommissionSummary {
  detail_latest_3_months_commission?: {
    month: string;
    commission: number;
    details: { TransDate: string; Total: number }[];
  }[];
  /** By month, as "YYYY-MM". */
  detail_latest_3_months_revenue?: Record<string, { transDate: string; totalRevenueByDate: number }[]>;
  latest_date_commission?: { date: string; commission: number };
  latest_date_revenue?: { revenue: number };
  latest_month_commission?: { commission: number };
  latest_month_revenue?: { revenue: number; kpi: number };
}

const recordOf = async <RecordType>(call: Promise<RestAnswer>, asker?: Asker) =>
  (await restResult<RecordType>(call, hasData, asker)).record;

export const GetCommissionDateEstimate = (variables: Staff, asker?: Asker) =>
  recordOf<CommissionEstimate>(
    commissionsClient.get({ query: '/commissions/date-estimate', variables }),
    asker,
  );

export const GetCommissionMonthEstimate = (
  variables: Staff & { month: string; year: string },
  asker?: Asker,
) =>
  recordOf<CommissionEstimate>(
    commissionsClient.get({ query: '/commissions/month-estimate', variables }),
    asker,
  );

export async function GetCommisionTargetDate(variables: Staff & { start_date: string; end_date: string }) {
  const call = commissionsClient.get({ query: '/commissions/target-dates', variables });
  return (await restResult<CommissionTarget>(call, hasData)).records ?? [];
}

export const GetCommisionStarApi = (variables: Period, asker?: Asker) =>
  recordOf<CommissionStar>(liquidationClient.get({ query: '/employees/commission-star', variables }), asker);

export const GetLiquidationApi = (variables: Staff & Period, asker?: Asker) =>
  recordOf<LiquidationBonus>(
    liquidationClient.get({ query: '/employees/liquidation-bonus', variables }),
    asker,
  );

/** The month is "MM-YYYY". */
export async function GetSalary(variables: Staff & { date: string }, asker?: Asker) {
  const call = salaryClient.get({ query: '/staff-salaries', variables });
  const { record, records } = await restResult<StaffSalary>(call, hasData, asker);
  return record ?? records?.[0];
}

export async function ReportDeliveryApi(asker?: Asker) {
  const call = storeSupportHotlineClient.get({ query: '/orders/report-delivery' });
  return (await restResult<DeliveryReport>(call, saysCode200, asker)).record;
}

const storeKpiQuery = graphql`
  query StoreKpiRevenueBiQuery($StoreID: String!, $FromDate: String, $ToDate: String) {
    storeKpiRevenueBi(FromDate: $FromDate, StoreID: $StoreID, ToDate: $ToDate) {
      StoreId
      KPINetRevenue
      NetRevenue
      percentKPI
      KPINetRevenueStar
      NetRevenueStar
      percentKPIStar
      percentKPIStar23
      medicineTarget
      medicineActual
      transactionActual
      storeTransaction
      percentMedicineTarget
      percentTransactionTarget
    }
  }
`;

/** The BI system has no empty answer: it calls a month without results an error. */
export function noneWithoutResult(error: unknown) {
  const isNoResult =
    error instanceof ServiceError && error.message === 'Cannot find the result from BI system';
  if (!isNoResult) throw error;
  return [];
}

/** The store's results in the BI system; none for a month without any. */
export const StoreKpiRevenueBiQuery = (variables: StoreKpi['variables']) =>
  runOperation<StoreKpi>(storeKpiQuery, variables).then(
    ({ storeKpiRevenueBi }) => storeKpiRevenueBi ?? [],
    noneWithoutResult,
  );

const queryListCommission = graphql`
  query StaffCommissionGraphqlListCommissionQuery($date: String) {
    commission(date: $date)
  }
`;

function readSummary(text: string) {
  try {
    return JSON.parse(text) as CommissionSummary | null;
  } catch {
    throw new ServiceError();
  }
}

/** The star bonuses and the revenue of three months, up to that of the date or up to now; null for who has none. */
export async function GetListCommission(variables: ListCommission['variables']) {
  const { commission } = await runOperation<ListCommission>(queryListCommission, variables);
  return commission ? readSummary(commission) : null;
}
