import { isAlreadyShown } from '@/data/AlreadyShownError';
import { errorLocation } from '@/data/location/errorLocation';
import { messageOf } from '@/data/ServiceError';
import { LocationFailure } from '@/platform/LocationFailure';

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
export function LoadFailed({ error, onRetry }: Props) {
  if (isAlreadyShown(error)) return null;
  if (error instanceof LocationFailure)
    return (
      <EmptyRetryView
        icon="map-marker-off"
        description={errorLocation(error).message}
        onRetryPress={onRetry}
      />
    );
  return (
    <EmptyRetryView
      icon="wifi-off"
      description={[...new Set(['Lỗi kết nối', messageOf(error, '')])].filter(Boolean).join('\n')}
      onRetryPress={onRetry}
    />
  );
}
