import { dateText } from '@/components/utils/dateText';

import { useSubmitSeen } from './useSubmitSeen';

type Submission<Seen, Sent> = Pick<
  Parameters<typeof useSubmitSeen<Seen, Sent>>[0],
  'send' | 'onSent' | 'failure'
>;

/** Submits a count, which takes the place of what others have counted or decided meanwhile only after a yes. */
export const useSubmitCount = <Seen, Sent>(submission: Submission<Seen, Sent>) =>
  useSubmitSeen({
    ...submission,
    question: () => 'Bạn có muốn thay bằng số bạn vừa đếm không?',
    yes: 'Thay số đếm',
    no: 'Không',
  });

/** Says who has counted a product, and when. */
export const countedBy = (name: string | null | undefined, time: string | null | undefined) =>
  `${name ?? 'Một nhân viên khác'} đã kiểm sản phẩm này lúc ${dateText(time, 'HH:mm, DD-MM-YYYY')}.`;
