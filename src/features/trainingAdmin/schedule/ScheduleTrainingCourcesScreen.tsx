import dayjs from 'dayjs';
import { useState } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { dateText } from '@/components/utils/dateText';
import { MonthStrip } from '@/features/training/shared/MonthStrip';
import { useThisYear } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useRegistrations, type Registration } from '../registrations';
import { ClassScheduleRow } from './ClassScheduleRow';
import { RegisteredPeopleSheet } from './RegisteredPeopleSheet';

const hasNoDay = ({ course }: Registration) => Number(!course?.start_time);

/** The classes of a month for which employees have registered, day by day. */
export const ScheduleTrainingCourcesScreen = () => <Schedule key={useThisYear()} />;

function Schedule() {
  const [schedule_month, setMonth] = useState(() => dayjs().month() + 1);
  const registrations = useRegistrations({ schedule_month }, { limit: 50 });
  const [itemSelected, setItemSelected] = useState<Registration | null>(null);
  const dispatch = useAppDispatch();

  return (
    <BarFrame title="Lịch đào tạo">
      <MonthStrip
        value={schedule_month}
        onChange={(month) => (month === schedule_month ? registrations.refresh() : setMonth(month))}
      />
      <PagedList
        key={schedule_month}
        source={{
          ...registrations,
          rows: [...registrations.rows].sort((a, b) => hasNoDay(a) - hasNoDay(b)),
        }}
        emptyText="Không có lịch đào tạo"
        headingOf={({ course }) => dateText(course?.start_time, 'DD/MM/YYYY') || 'Chưa có ngày học'}
        renderItem={(item) => (
          <ClassScheduleRow
            item={item}
            onPressItem={() =>
              dispatch(actions.navDetailTrainingIsConfirmedScreen({ item, isAnyStatus: true }))
            }
            onPressShowModalRegister={() => setItemSelected(item)}
          />
        )}
      />
      {itemSelected ? (
        <RegisteredPeopleSheet itemSelected={itemSelected} onPressClose={() => setItemSelected(null)} />
      ) : null}
    </BarFrame>
  );
}
