import { isAlreadyShown } from '@/data/AlreadyShownError';
import { messageOf } from '@/data/ServiceError';

import { EmptyRetryView } from '../states/EmptyRetryView';

interface Props {
  /** What the service said of it is shown too. */
  error?: unknown;
  onRetry: () => void;
}

/**
 * Stands where something could not be loaded, so that nobody takes it for empty. Where a dialog says why already, it
 * says nothing.
 */
export const LoadFailed = ({ error, onRetry }: Props) =>
  isAlreadyShown(error) ? null : (
    <EmptyRetryView
      icon="wifi-off"
      description={[...new Set(['Lỗi kết nối', messageOf(error, '')])].filter(Boolean).join('\n')}
      onRetryPress={onRetry}
    />
  );
