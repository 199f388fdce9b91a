import type { ClassTrainingOpenScreenQuery } from '@/__generated__/ClassTrainingOpenScreenQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

/** A class that employees can register for. */
export type OpenCourse = RowOf<ClassTrainingOpenScreenQuery, 'storeCourses'>;
