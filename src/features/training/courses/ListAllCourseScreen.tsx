import dayjs from 'dayjs';
import { useState } from 'react';

import type { CheckInCourseGraphqlListAllCourseQuery } from '@/__generated__/CheckInCourseGraphqlListAllCourseQuery.graphql';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useListSearch } from '@/components/lists/useListSearch';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { StoreCourse } from '../attendance/todaysCourses';
import { useAttendance } from '../attendance/useAttendance';
import { useClassNews } from '../shared/useClassNews';
import { allCoursesQuery } from './allCoursesQuery';
import { CourseCard } from './CourseCard';
import { noCourseFilter, type CourseFilter } from './FilterCourseScreen';

export interface ListAllCourseParams {
  /** Called when a class was reviewed from here. */
  returnFromAllCourse: () => void;
}

/** The days that are chosen count whole, by the phone's clock. */
const variablesOf = ({ filterReview, timeStart, timeEnd }: CourseFilter) => ({
  date_greater_than_equal: timeStart && dayjs(timeStart).startOf('day').toISOString(),
  date_less_than_equal: timeEnd && dayjs(timeEnd).endOf('day').toISOString(),
  reviewed: filterReview?.status,
});

/** All classes of the learner, to search and to review. */
export function ListAllCourseScreen() {
  const { returnFromAllCourse } = useRoute<'ListAllCourseScreen'>().params;
  const dispatch = useAppDispatch();
  const search = useListSearch();
  const [filter, setFilter] = useState(noCourseFilter);
  const courses = usePagedQuery<CheckInCourseGraphqlListAllCourseQuery>(allCoursesQuery, {
    name_like: search.text || null,
    ...variablesOf(filter),
  });

  const refresh = () => {
    search.drop();
    courses.refresh();
  };
  const takeOver = (changed: StoreCourse) => {
    courses.changeRow(changed.db_id, changed);
    returnFromAllCourse();
  };
  useClassNews(courses.renew);
  const { openReview } = useAttendance({ onChanged: takeOver });

  return (
    <BarFrame title="Tất cả khóa học">
      <SearchField
        key={search.times}
        {...search.field}
        delay={500}
        placeholder="Nhập tên khóa học"
        maxLength={30}
        isFiltered={isFilterSet(filter)}
        onFilter={() =>
          dispatch(actions.navFilterCourseScreen({ ...filter, returnDataFromFilter: setFilter }))
        }
      />
      <PagedList
        source={{ ...courses, refresh }}
        emptyText={search.text || isFilterSet(filter) ? 'Không tìm thấy kết quả' : 'Không có khóa học nào'}
        renderItem={(course) => (
          <CourseCard
            course={course}
            statusText={
              course.storeCourseAttendee?.tracking_status === 'Checked In' ? 'Đang tham dự' : 'Đã hoàn thành'
            }
            onPress={() =>
              dispatch(
                actions.navDetailCourseScreen({
                  item: course,
                  fromScreen: 'ListAllCourseScreen',
                  returnFromDetail: takeOver,
                }),
              )
            }
            onReview={() => openReview(course)}
          />
        )}
      />
    </BarFrame>
  );
}
