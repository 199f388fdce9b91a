import { useState } from 'react';

import { ServiceError } from '@/data/ServiceError';
import { WebPage } from '@/platform/WebPage';
import type { WebPageProps } from '@/platform/WebPage.types';

import { LoadFailed } from '../lists/LoadFailed';
import { EmptyView } from '../states/EmptyView';

/** A web page as part of a screen, with a retry where it can't be loaded. */
export function WebPageView(page: Omit<WebPageProps, 'onError'>) {
  const [reason, setReason] = useState<string>();

  if ('uri' in page.source && !/^https?:\/\//i.test(page.source.uri))
    return <EmptyView icon="web-off" text="Không mở được liên kết" />;
  if (reason !== undefined)
    return <LoadFailed error={new ServiceError(reason)} onRetry={() => setReason(undefined)} />;
  return (
    <WebPage
      {...page}
      onError={(why) => {
        page.onLoadEnd?.();
        setReason(why);
      }}
    />
  );
}
