import type { Dayjs } from 'dayjs';
import { graphql } from 'relay-runtime';

import type { StoreKpiPersonalQuery } from '@/__generated__/StoreKpiPersonalQuery.graphql';
import { roundPercent } from '@/components/utils/numbers';
import { noneWithoutResult } from '@/data/calls/earnings';
import { runOperation } from '@/data/graphql/runOperation';
import { useAppSelector } from '@/store/hooks';

import { FigureCard } from './FigureCard';
import { amountText, UNKNOWN } from './figureText';
import { MonthlyResult } from './MonthlyResult';
import { monthPeriod } from './monthPeriod';

const personalQuery = graphql`
  query StoreKpiPersonalQuery($StoreID: String!, $StaffId: Int!, $FromDate: String!, $ToDate: String!) {
    storeInvidualKpi(storeId: $StoreID, staffId: $StaffId, fromDate: $FromDate, toDate: $ToDate) {
      revenue
      actualMedicineRevenue
      actualTransaction
      percentRevenueTarget
      medicineTarget
      storeTransactionTarget
    }
  }
`;

type Variables = StoreKpiPersonalQuery['variables'];
type PersonalKpi = Partial<
  NonNullable<NonNullable<StoreKpiPersonalQuery['response']['storeInvidualKpi']>[number]>
>;

const askPersonalKpi = (
  whose: Pick<Variables, 'StoreID' | 'StaffId'>,
  month: Dayjs,
): Promise<PersonalKpi | null | undefined> =>
  runOperation<StoreKpiPersonalQuery>(personalQuery, { ...whose, ...monthPeriod(month) }).then(
    ({ storeInvidualKpi }) => storeInvidualKpi?.[0],
    (error: unknown) => noneWithoutResult(error)[0],
  );

const shareText = (actual?: number | null, target?: number | null) =>
  actual && target ? `${roundPercent((actual / target) * 100)}%` : UNKNOWN;

/** What the employee has sold in a month in the store, beside what they should. */
export function DetailKPIPersonalScreen() {
  const { store, employee_id } = useAppSelector((state) => state.user);
  const whose = store?.code ? { StoreID: store.code, StaffId: Number(employee_id) } : undefined;
  return (
    <MonthlyResult title="Theo dõi KPI cá nhân" whose={whose} ask={askPersonalKpi} blank={{}} isMonthFixed>
      {({ medicineTarget, actualMedicineRevenue, storeTransactionTarget, actualTransaction }) => (
        <>
          <FigureCard
            title="Medicine Target"
            lines={[
              ['Target', amountText(medicineTarget)],
              ['Actual', amountText(actualMedicineRevenue)],
              ['Phần trăm (%)', shareText(actualMedicineRevenue, medicineTarget)],
            ]}
          />
          <FigureCard
            title="Transaction Target"
            lines={[
              ['Target', amountText(storeTransactionTarget)],
              ['Actual', amountText(actualTransaction)],
              ['Phần trăm (%)', shareText(actualTransaction, storeTransactionTarget)],
            ]}
          />
        </>
      )}
    </MonthlyResult>
  );
}
