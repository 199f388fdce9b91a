import { BarFrame } from '@/components/frame/BarFrame';

import { employeeKpi } from './reportAddresses';
import { ReportPage } from './ReportPage';

export const KPIReportScreen = () => (
  <BarFrame title="KPI Report">
    <ReportPage uri={employeeKpi()} />
  </BarFrame>
);
