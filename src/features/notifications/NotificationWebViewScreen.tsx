import { useRoute } from '@/navigation/useRoute';
import { BarFrame } from '@/components/frame/BarFrame';
import { WebPageView } from '@/components/html/WebPageView';

import { htmlPage } from './htmlPage';

export interface NotificationWebViewParams {
  title?: string;
  /** Shown in place of the address, when both are given. */
  html?: string;
  uri?: string;
}

/** A notification that is a web page, or has one of its own. */
export function NotificationWebViewScreen() {
  const { title, html, uri = '' } = useRoute<'NotificationWebViewScreen'>().params;
  return (
    <BarFrame title={title || 'Thông báo'}>
      <WebPageView source={html ? { html: htmlPage(html) } : { uri }} />
    </BarFrame>
  );
}
