import { beforeSending } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

interface Change<Place> {
  name: string;
  lookUp: () => Promise<Place>;
  /** Whether the place is still as the employee has it before them. */
  isAsSeen: (now: Place) => boolean;
  isDone: (now: Place) => boolean;
  send: () => Promise<unknown>;
}

/** Changes a scanned place once, and not at all if a colleague was faster. */
export const changePlace = <Place>({ name, lookUp, isAsSeen, isDone, send }: Change<Place>) =>
  sendOnce({
    name: `POSM ${name}`,
    send: async () => {
      if (!isAsSeen(await lookUp().catch(beforeSending)))
        throw new ServiceError('Vị trí này vừa được người khác cập nhật. Vui lòng xem lại trước khi lưu.');
      await send();
      return true;
    },
    findDone: async () => isDone(await lookUp()) || null,
  });
