import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { FilterPickerParams } from './filter/FilterPicker';
import type { Registration } from './registrations';
import type { TrainingAdminRoutes } from './routes';

const learner = { avatar: null, name: 'Phạm Thị Lan', position: 'Dược sĩ', employee_id: '10007' };

const item: Registration = {
  db_id: 1,
  is_approved_supervisor: 0,
  mandatory_completion_date: '2026-04-30',
  attendee: learner,
  subject: { name: 'Tư vấn thuốc tim mạch', subjectLevel: { name: 'Dược sĩ tư vấn' } },
  course: {
    description: 'Tư vấn thuốc tim mạch - Lớp 3',
    min_attendee: 5,
    max_attendee: 30,
    location_id: 'HCM001',
    room_name: 'Phòng 2',
    start_time: '2026-03-10 08:30:00',
    end_time: '2026-03-10 11:30:00',
    storeCourseTrainers: [{ name: 'ThS. Đặng Thu Thủy', user: null }],
    storeCourseAttendees: [{ user: learner }],
  },
};

const picker: FilterPickerParams = {
  item: { value: 'subject', name: 'Tất cả', counted: 'môn học', screenName: 'SubjectFilterScreen' },
  id_selected: [],
  onSelectItem: () => {},
};

export const trainingAdminExamples: RouteExamples<TrainingAdminRoutes> = {
  ConfirmTrainingRegisterScreen: { item },
  DetailTrainingIsConfirmedScreen: { item },
  SubjectFilterScreen: picker,
  SubjectLevelFilterScreen: picker,
  CoursesFilterScreen: picker,
  StoreCourseAttendeesFilterScreen: picker,
  StoreCourseTrainersFilterScreen: picker,
};
