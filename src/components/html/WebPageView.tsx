import { useState } from 'react';

import { ServiceError } from '@/data/ServiceError';
import { WebPage } from '@/platform/WebPage';
import type { WebPageProps } from '@/platform/WebPage.types';

import { LoadFailed } from '../lists/LoadFailed';
import { EmptyView } from '../states/EmptyView';

interface Props extends Omit<WebPageProps, 'onError'> {
  /** Called before the page is tried again, for an address that works only once. */
  onRetry?: () => void;
}

/** A web page as part of a screen, with a retry where it can't be loaded. */
export function WebPageView({ onRetry, ...page }: Props) {
  const [reason, setReason] = useState<string>();

  function retry() {
    setReason(undefined);
    onRetry?.();
  }

  if ('uri' in page.source && !/^https?:\/\//i.test(page.source.uri))
    return <EmptyView icon="web-off" text="Không mở được liên kết" />;
  if (reason !== undefined) return <LoadFailed error={new ServiceError(reason)} onRetry={retry} />;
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
