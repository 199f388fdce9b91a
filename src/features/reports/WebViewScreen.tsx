import { BackButton } from '@/components/frame/BackButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { useRoute } from '@/navigation/useRoute';

import { ReportPage } from './ReportPage';

export interface WebViewParams {
  data?: { uri: string; title: string };
}

/** Whatever page its caller names. */
export function WebViewScreen() {
  const { data } = useRoute<'WEB_VIEW_SCREEN'>().params ?? {};
  return (
    <BarFrame
      title={data ? data.title : 'Report detail'}
      rightView={<BackButton materialIcon="help-circle-outline" size={28} label="Đóng" />}
    >
      {data ? <ReportPage uri={data.uri} /> : null}
    </BarFrame>
  );
}
