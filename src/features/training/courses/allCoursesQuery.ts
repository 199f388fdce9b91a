import { graphql } from 'relay-runtime';

/** All classes of the learner, of whichever day. */
export const allCoursesQuery = graphql`
  query CheckInCourseGraphqlListAllCourseQuery(
    $limit: Int
    $page: Int
    $name_like: String
    $date_greater_than_equal: String
    $date_less_than_equal: String
    $reviewed: Int
  ) {
    storeCourse(
      limit: $limit
      page: $page
      name_like: $name_like
      date_greater_than_equal: $date_greater_than_equal
      date_less_than_equal: $date_less_than_equal
      reviewed: $reviewed
    ) {
      ...AttendanceSelection @relay(mask: false)
    }
  }
`;
