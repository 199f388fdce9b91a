import dayjs from 'dayjs';
import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { TrainingRegisterScheduleScreenQuery } from '@/__generated__/TrainingRegisterScheduleScreenQuery.graphql';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { dateText } from '@/components/utils/dateText';
import { useThisYear } from '@/platform/useToday';

import { MonthStrip } from '../shared/MonthStrip';
import { NoTraining } from '../shared/NoTraining';
import { useClassNews } from '../shared/useClassNews';
import { ScheduleFrame } from './ScheduleFrame';
import { TrainingRegisterScheduleItem } from './TrainingRegisterScheduleItem';

const query = graphql`
  query TrainingRegisterScheduleScreenQuery(
    $limit: Int
    $page: Int
    $tracking_status: String
    $schedule_month: Int
  ) {
    storeCourseSubjectUser(
      limit: $limit
      page: $page
      tracking_status: $tracking_status
      schedule_month: $schedule_month
    ) {
      ...ScheduleRow @relay(mask: false)
    }
  }
`;

/** The learner's classes of a month, day by day. */
export const TrainingRegisterScheduleScreen = () => <Schedule key={useThisYear()} />;

function Schedule() {
  const [month, setMonth] = useState(() => dayjs().month() + 1);
  const subjects = usePagedQuery<TrainingRegisterScheduleScreenQuery>(query, {
    tracking_status: 'Schedule',
    schedule_month: month,
  });
  useClassNews(subjects.renew);
  return (
    <ScheduleFrame>
      <MonthStrip value={month} onChange={setMonth} />
      <PagedList
        source={subjects}
        headingOf={({ course }) => dateText(course?.start_time, 'DD/MM/YYYY') || 'Chưa có ngày học'}
        empty={<NoTraining hint="Vui lòng chọn các tháng khác để xem lịch đào tạo" />}
        renderItem={(item) => <TrainingRegisterScheduleItem item={item} />}
      />
    </ScheduleFrame>
  );
}
