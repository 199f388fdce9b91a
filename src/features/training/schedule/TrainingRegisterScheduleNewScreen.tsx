import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { TrainingRegisterScheduleNewScreenQuery } from '@/__generated__/TrainingRegisterScheduleNewScreenQuery.graphql';
import { Card } from '@/components/Card';
import type { DayMark } from '@/components/dates/DayCell';
import { MonthCalendar } from '@/components/dates/MonthCalendar';
import { PagedList } from '@/components/lists/PagedList';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { NoTraining } from '../shared/NoTraining';
import { useClassNews } from '../shared/useClassNews';
import { ScheduleFrame } from './ScheduleFrame';
import { TrainingRegisterScheduleItem, type ScheduledSubject } from './TrainingRegisterScheduleItem';

const query = graphql`
  query TrainingRegisterScheduleNewScreenQuery(
    $limit: Int
    $page: Int
    $tracking_status: String
    $start_time_from: String!
    $start_time_to: String!
  ) {
    storeCourseSubjectUser(
      limit: $limit
      page: $page
      tracking_status: $tracking_status
      start_time_from: $start_time_from
      start_time_to: $start_time_to
    ) {
      ...ScheduleRow @relay(mask: false)
    }
  }
`;

const DAY = 'YYYY-MM-DD';
const TIME = 'YYYY-MM-DD HH:mm:ss';
/** So many months after the first are asked for with it. The last of them lacks its last day. */
const MONTHS_AHEAD = 3;

const dayOf = ({ course }: ScheduledSubject) => dateText(course?.start_time, DAY);

const classMark: DayMark = { dots: [Colors.blue], label: 'có lớp học' };

/** The learner's classes on a calendar, and those of the chosen day and the rest of its month below it. */
export function TrainingRegisterScheduleNewScreen() {
  const [day, setDay] = useState(() => dayjs().startOf('day'));
  const [first, setFirst] = useState(() => dayjs().startOf('month'));
  const subjects = useWholeQuery<TrainingRegisterScheduleNewScreenQuery>(query, {
    tracking_status: 'Schedule',
    start_time_from: first.format(TIME),
    start_time_to: first.add(MONTHS_AHEAD, 'month').endOf('month').startOf('day').format(TIME),
  });
  useClassNews(subjects.renew);

  function turnTo(month: Dayjs) {
    const start = month.startOf('month');
    setDay(start.isSame(dayjs(), 'month') ? dayjs().startOf('day') : start);
    const ahead = start.diff(first, 'month');
    if (ahead < 0 || ahead >= MONTHS_AHEAD) setFirst(start);
  }

  const [from, to] = [day.format(DAY), day.endOf('month').format(DAY)];
  const shown = subjects.rows.filter((subject) => dayOf(subject) >= from && dayOf(subject) <= to);
  return (
    <ScheduleFrame>
      <PagedList
        source={{ ...subjects, rows: shown }}
        header={
          <Card style={{ marginHorizontal: pageInset }}>
            <MonthCalendar
              month={day}
              onMonthChange={turnTo}
              onDayPress={setDay}
              chosen={day}
              marks={Object.fromEntries(subjects.rows.map((subject) => [dayOf(subject), classMark]))}
              isLoading={subjects.loading !== null}
            />
          </Card>
        }
        headingOf={({ course }) => dateText(course?.start_time, 'DD/MM/YYYY')}
        empty={<NoTraining />}
        renderItem={(item) => <TrainingRegisterScheduleItem item={item} />}
      />
    </ScheduleFrame>
  );
}
