import { learningStatusOf } from '@/config/trainingStatus';

import type { Programme } from '../shared/programmesQuery';

/** "1 Chưa học - 4 Đã đăng ký": how many of a programme's subjects are how far. */
export const countsOf = ({ count_subjects_status }: Pick<Programme, 'count_subjects_status'>) =>
  (count_subjects_status ?? [])
    .map(({ status, total }) => ({ total, label: learningStatusOf(status).label }))
    .filter(({ label }) => label)
    .map(({ total, label }) => `${total ?? 0} ${label}`)
    .join(' - ');
