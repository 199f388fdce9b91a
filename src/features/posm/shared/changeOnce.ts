import { beforeSending } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

interface Change<Now> {
  name: string;
  lookUp: () => Promise<Now>;
  /** Whether that is still as the employee has it before them. */
  isAsSeen: (now: Now) => boolean;
  /** Said where it isn't. */
  movedOn?: string;
  isDone: (now: Now) => boolean;
  send: () => Promise<unknown>;
}

/** Changes what an employee has before them once, and not at all if a colleague was faster. */
export const changeOnce = <Now>({
  name,
  lookUp,
  isAsSeen,
  movedOn = 'Vị trí này vừa được người khác cập nhật. Vui lòng xem lại trước khi lưu.',
  isDone,
  send,
}: Change<Now>) =>
  sendOnce({
    name: `POSM ${name}`,
    send: async () => {
      if (!isAsSeen(await lookUp().catch(beforeSending))) throw new ServiceError(movedOn);
      await send();
      return true;
    },
    findDone: async () => isDone(await lookUp()) || null,
  });
