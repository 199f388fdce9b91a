import { BarFrame } from '@/components/frame/BarFrame';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingData } from '@/components/states/LoadingData';
import { useCallQuery } from '@/data/useCallQuery';
import { useRoute } from '@/navigation/useRoute';

import { ReportPage } from '../ReportPage';
import { PortalAuthorizeApi } from './PortalAuthorizeApi';

export const TYPE_REPORT_WEBVIEW = { REPORT_COMMISSION: 'REPORT_COMMISSION', REPORT_SALARY: 'REPORT_SALARY' };

export interface WebviewReportParams {
  /** One of `TYPE_REPORT_WEBVIEW`; the salary, unless it is the commission. */
  type?: string;
}

const commission = { title: 'Báo cáo tính thưởng chi tiết', target: 'report/commission' };
const salary = { title: 'Thu nhập tạm tính', target: 'report/salary' };

/** A page of the report portal, which first has to be asked for an address. */
export function WebviewReportScreen() {
  const { type } = useRoute<'WebviewReportScreen'>().params ?? {};
  const { title, target } = type === TYPE_REPORT_WEBVIEW.REPORT_COMMISSION ? commission : salary;
  const portal = useCallQuery(PortalAuthorizeApi, {});

  function page() {
    if (portal.isLoading) return <LoadingData />;
    if (portal.error || !portal.data) return <LoadFailed error={portal.error} onRetry={portal.reload} />;
    return <ReportPage uri={`${portal.data}&redirect_target=${target}`} onRetry={portal.reload} />;
  }
  return <BarFrame title={title}>{page()}</BarFrame>;
}
