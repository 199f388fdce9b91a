import { UNKNOWN_ERROR } from '@/config/UNKNOWN_ERROR';
import { ServiceError } from '@/data/ServiceError';

import { EmptyRetryView } from '../states/EmptyRetryView';

interface Props {
  /** What the service said of it is shown too. */
  error?: unknown;
  onRetry: () => void;
}

/** Stands where something could not be loaded, so that nobody takes it for empty. */
export const LoadFailed = ({ error, onRetry }: Props) => (
  <EmptyRetryView
    icon="wifi-off"
    description={['Lỗi kết nối', reasonOf(error)].filter(Boolean).join('\n')}
    onRetryPress={onRetry}
  />
);

const reasonOf = (error: unknown) =>
  error instanceof ServiceError && error.message !== UNKNOWN_ERROR ? error.message : null;
