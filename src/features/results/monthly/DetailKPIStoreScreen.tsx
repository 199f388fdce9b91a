import type { Dayjs } from 'dayjs';

import { StoreKpiRevenueBiQuery } from '@/data/calls/earnings';
import { ALREADY_SHOWN, isAlreadyShown } from '@/data/AlreadyShownError';
import { ServiceError } from '@/data/ServiceError';
import { useAppSelector } from '@/store/hooks';

import { FigureCard } from './FigureCard';
import { amountText, percentText } from './figureText';
import { MonthlyResult } from './MonthlyResult';
import { monthPeriod } from './monthPeriod';

async function askStoreResult(StoreID: string, month: Dayjs) {
  try {
    const [result] = await StoreKpiRevenueBiQuery({ StoreID, ...monthPeriod(month) });
    return result;
  } catch (error) {
    // Home asks the same unasked, so no dialog says who may not see it.
    if (isAlreadyShown(error) && error.status === 403) throw new ServiceError(ALREADY_SHOWN[403]);
    throw error;
  }
}

/** What the store has achieved in a month, beside what it should. */
export function DetailKPIStoreScreen() {
  const storeCode = useAppSelector((state) => state.user.store?.code);
  return (
    <MonthlyResult title="Kêt quả kinh doanh" whose={storeCode ?? undefined} ask={askStoreResult}>
      {(result) => (
        <>
          <FigureCard
            title="KPI doanh thu nhà thuốc"
            lines={[
              ['KPI', amountText(result.KPINetRevenue)],
              ['Doanh thu', amountText(result.NetRevenue)],
              ['Thực đạt (%)', percentText(result.percentKPI, ' %')],
            ]}
          />
          <FigureCard
            title="KPI doanh thu thuốc"
            lines={[
              ['KPI doanh thu thuốc', amountText(result.medicineTarget)],
              ['Doanh thu thuốc', amountText(result.medicineActual)],
              ['Thực đạt (%)', percentText(result.percentMedicineTarget)],
            ]}
          />
          <FigureCard
            title="KPI giao dịch bán hàng"
            lines={[
              ['KPI', amountText(result.storeTransaction)],
              ['Giao dịch bán hàng', amountText(result.transactionActual)],
              ['Thực đạt (%)', percentText(result.percentTransactionTarget)],
            ]}
          />
        </>
      )}
    </MonthlyResult>
  );
}
