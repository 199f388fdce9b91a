import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { useAppSelector } from '@/store/hooks';
import { GUIDE_KPI } from '@/features/help/shared/guides/GUIDE_KPI';

import { KpiRow, KpiTableHead } from './KpiTable';
import { MonthlyResult } from './MonthlyResult';
import { GetKPI } from './staffKpi';

/** The employee's KPIs of a month beside those of the store, as the service lays them out. */
export function DetailKPIPersonalScreenNew() {
  const staffId = useAppSelector((state) => state.user.employee_id);
  return (
    <MonthlyResult
      title="Theo dõi KPI cá nhân"
      guide={GUIDE_KPI}
      whose={staffId ?? ''}
      ask={GetKPI}
      isMonthFixed
      head={<KpiTableHead />}
      renderEmpty={(retry) => (
        <EmptyRetryView description="Không có dữ liệu, vui lòng thử lại" onRetryPress={retry} />
      )}
    >
      {(rows) => rows.map((row) => <KpiRow key={row.id} {...row} />)}
    </MonthlyResult>
  );
}
