import { Button } from '../buttons/Button';

export const RetryButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    text="Thử lại"
    outlined
    style={{ minWidth: 120, minHeight: 45, borderRadius: 30 }}
    onPress={onPress}
  />
);
