import { EmptyView, type EmptyViewProps } from './EmptyView';
import { RetryButton } from './RetryButton';

interface EmptyRetryViewProps extends Pick<EmptyViewProps, 'icon'> {
  description?: string;
  onRetryPress: () => void;
}

/** Stands where a load has found nothing or has failed, and tries it again. */
export const EmptyRetryView = ({ icon, description, onRetryPress }: EmptyRetryViewProps) => (
  <EmptyView icon={icon} text={description || undefined} action={<RetryButton onPress={onRetryPress} />} />
);
