import { useState } from 'react';

import { useRoute } from '@/navigation/useRoute';
import { BarFrame } from '@/components/frame/BarFrame';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { EmptyView } from '@/components/states/EmptyView';
import { WebPage } from '@/platform/WebPage';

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
  const [hasFailed, setHasFailed] = useState(false);

  function page() {
    if (!html && !/^https?:\/\//i.test(uri))
      return <EmptyView icon="web-off" text="Không mở được liên kết" />;
    if (hasFailed) {
      return (
        <EmptyRetryView
          icon="web-off"
          description="Không tải được trang. Vui lòng kiểm tra kết nối mạng."
          onRetryPress={() => setHasFailed(false)}
        />
      );
    }
    return <WebPage source={html ? { html: htmlPage(html) } : { uri }} onError={() => setHasFailed(true)} />;
  }

  return <BarFrame title={title || 'Thông báo'}>{page()}</BarFrame>;
}
