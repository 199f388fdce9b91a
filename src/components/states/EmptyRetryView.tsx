import { Button } from '../buttons/Button';
import { Colors } from '../theme/Colors';
import { EmptyView, type EmptyViewProps } from './EmptyView';

interface EmptyRetryViewProps extends Pick<EmptyViewProps, 'icon'> {
  description?: string;
  onRetryPress: () => void;
}

/** Stands where a load has found nothing or has failed, and tries it again. */
export const EmptyRetryView = ({ icon, description, onRetryPress }: EmptyRetryViewProps) => (
  <EmptyView
    icon={icon}
    text={description || undefined}
    action={
      <Button
        text="Thử lại"
        outlined
        color={Colors.primaryKeyColor}
        style={{ minWidth: 150, minHeight: 45, borderRadius: 30 }}
        onPress={onRetryPress}
      />
    }
  />
);
