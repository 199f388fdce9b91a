import { EmptyView } from '@/components/states/EmptyView';

/** Says that there is nothing to learn here, and what else to look at. */
export const NoTraining = ({ text = 'Không có lịch đào tạo', hint }: { text?: string; hint?: string }) => (
  <EmptyView icon="calendar-blank-outline" text={[text, hint].filter(Boolean).join('\n')} />
);
