import { BarFrame } from '@/components/frame/BarFrame';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';

/** Stands in the place of a screen that could not be drawn. */
export const BrokenScreen = ({ onRetry }: { onRetry: () => void }) => (
  <BarFrame title="Thông báo">
    <EmptyRetryView
      icon="alert-circle-outline"
      description="App đang có lỗi, bạn vui lòng thử lại lần sau"
      onRetryPress={onRetry}
    />
  </BarFrame>
);
