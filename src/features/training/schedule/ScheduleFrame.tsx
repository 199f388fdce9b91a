import type { ReactNode } from 'react';

import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

/** A timetable of the learner's, with the way to today's check-in. */
export function ScheduleFrame({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  return (
    <BarFrame
      title="Lịch học của bạn"
      rightView={<BarButton text="Điểm danh" onPress={() => dispatch(actions.navListCourseTodayScreen())} />}
    >
      {children}
    </BarFrame>
  );
}
