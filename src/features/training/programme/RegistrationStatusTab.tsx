import { useState } from 'react';

import type { StoreCourseSubjectUserQuery } from '@/__generated__/StoreCourseSubjectUserQuery.graphql';
import { IconText } from '@/components/details/IconText';
import { StatusChip } from '@/components/details/StatusChip';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { approvalSteps } from '@/config/trainingStatus';

import { classValues } from '../shared/classValues';
import { timeText } from '../shared/courseTexts';
import { NoTraining } from '../shared/NoTraining';
import { TrainingCard } from '../shared/TrainingCard';
import { ApprovalFilterModal } from './ApprovalFilterModal';
import { subjectsQuery, type SubjectUser } from './subjectsQuery';

/** The registrations that somebody has still to approve. */
export function RegistrationStatusTab() {
  const [name, setName] = useState('');
  const [approvedBy, setApprovedBy] = useState<readonly number[] | null>(null);
  const [isFiltering, setIsFiltering] = useState(false);
  const registrations = usePagedQuery<StoreCourseSubjectUserQuery>(subjectsQuery, {
    tracking_status: 'Registered',
    subject_name: name || null,
    filter_approved_by: approvedBy,
  });

  return (
    <>
      <SearchField
        value={name}
        onSearch={setName}
        delay={null}
        placeholder="Nhập tên môn học"
        onFilter={() => setIsFiltering(true)}
        isFiltered={Boolean(approvedBy?.length)}
      />
      <PagedList
        source={registrations}
        empty={
          <NoTraining
            hint={
              name || approvedBy?.length
                ? 'Không tìm thấy đăng ký phù hợp'
                : 'Không có đăng ký nào chờ duyệt. Lớp đã được duyệt nằm trong "Xem lịch học".'
            }
          />
        }
        renderItem={(item) => <RegistrationStatusItem item={item} />}
      />
      {isFiltering ? (
        <ApprovalFilterModal
          value={approvedBy ?? []}
          onPressCloseModal={() => setIsFiltering(false)}
          onPressFilter={setApprovedBy}
        />
      ) : null}
    </>
  );
}

function RegistrationStatusItem({ item: { subject, course, course_attendee } }: { item: SubjectUser }) {
  const passed = course_attendee?.storeCourseTrackings?.map(({ db_status }) => db_status) ?? [];
  return (
    <TrainingCard
      header={
        <>
          <StatusChip text={timeText(course)} color={Colors.green_25_172_0} />
          {approvalSteps
            .filter(({ value }) => passed.includes(value))
            .map(({ value, label }) => (
              <IconText
                key={value}
                materialIcon="checkbox-marked-circle-outline"
                iconColor={Colors.primaryKeyColor}
                text={label}
              />
            ))}
        </>
      }
      title={subject?.name}
      values={[['Ngày học', dateText(course?.start_time, 'DD/MM/YYYY')], ...classValues(subject, course)]}
    />
  );
}
