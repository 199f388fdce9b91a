/*
 * Binds the shared picker to one query per kind of record. The picker reads a list called choices
 * whose rows have db_id and label, so each query renames its own fields to these by aliases. The
 * variables must keep their names as well: the picker fills in name_like, and pages are asked for
 * by page and limit.
 */
import { graphql } from 'relay-runtime';

import { FilterPicker } from './FilterPicker';

/**
 * FilterPicker takes its route type from this screen's name, so the params of the other pickers
 * have to stay the same as this one's.
 */
export const SubjectFilterScreen = () => (
  <FilterPicker
    title="Bộ lọc dữ liệu môn học"
    searchHint="Nhập tên để tìm kiếm...."
    query={graphql`
      query StoreCourseSubjectsQuery($page: Int, $limit: Int, $name_like: String) {
        choices: storeCourseSubjects(page: $page, limit: $limit, name_like: $name_like) {
          db_id
          label: name
        }
      }
    `}
  />
);

export const SubjectLevelFilterScreen = () => (
  <FilterPicker
    title="Bộ lọc dữ liệu cấp độ"
    searchHint="Nhập tên để tìm kiếm"
    query={graphql`
      query StoreCourseSubjectLevelsQuery($page: Int, $limit: Int, $name_like: String) {
        choices: storeCourseSubjectLevels(page: $page, limit: $limit, name_like: $name_like) {
          db_id
          label: name
        }
      }
    `}
  />
);

/**
 * A class is shown by its description, unlike the other records, which are shown by their name.
 * The typed text still goes out as name_like.
 */
export const CoursesFilterScreen = () => (
  <FilterPicker
    title="Bộ lọc dữ liệu lớp học"
    searchHint="Nhập tên lớp học..."
    query={graphql`
      query StoreCoursesQuery($page: Int, $limit: Int, $name_like: String) {
        choices: storeCourses(page: $page, limit: $limit, name_like: $name_like) {
          db_id
          label: description
        }
      }
    `}
  />
);

/**
 * A name and an employee's code are typed into the same field and both go out as name_like.
 */
export const StoreCourseAttendeesFilterScreen = () => (
  <FilterPicker
    title="Bộ lọc dữ liệu học viên"
    searchHint="Nhập tên hoặc mã nhân viên để tìm kiếm học viên…"
    query={graphql`
      query StoreCourseAttendeesQuery($page: Int, $limit: Int, $name_like: String) {
        choices: storeCourseAttendees(page: $page, limit: $limit, name_like: $name_like) {
          db_id
          label: name
        }
      }
    `}
  />
);

export const StoreCourseTrainersFilterScreen = () => (
  <FilterPicker
    title="Bộ lọc dữ liệu giáo viên"
    searchHint="Nhập tên để tìm kiếm..."
    query={graphql`
      query StoreCourseTrainersQuery($page: Int, $limit: Int, $name_like: String) {
        choices: storeCourseTrainers(page: $page, limit: $limit, name_like: $name_like) {
          db_id
          label: name
        }
      }
    `}
  />
);
