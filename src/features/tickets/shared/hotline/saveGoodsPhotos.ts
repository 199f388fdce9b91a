import { STATUS_HOTLINE_SUPPORT } from '@/config/hotlineStatus';
import { lostWork } from '@/data/lostWork';
import { NoAnswerError } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import type { UploadFile } from '@/platform/UploadFile';

import {
  DetailTicketApi,
  ListTicketTrackingApi,
  UpdateImageApi,
  UpdateStatusApi,
  type GoodsReceipt,
} from './hotlineApi';

const { STATUS_STORE_CONFIRM, STATUS_ORDERED, STATUS_RECEIVED } = STATUS_HOTLINE_SUPPORT;

const UNCLEAR =
  'Mất kết nối nên chưa rõ ảnh đã được lưu hay chưa. Vui lòng xem trong Lịch sử trước khi lưu lại.';

/** The goods have arrived: their photos say so, or join those of a ticket that knows it. */
export async function saveGoodsPhotos(
  id: number,
  photos: readonly UploadFile[],
  upload: (photos: readonly UploadFile[]) => Promise<readonly string[]>,
): Promise<unknown> {
  const urls = await upload(photos);
  const receipt: GoodsReceipt = { status: STATUS_RECEIVED, image: { type: 0, urls } };
  const arrival = `hotline ${id} goods ${photos.map(({ uri }) => uri).join()}`;

  const sayArrived = () =>
    sendOnce({
      name: arrival,
      send: () => UpdateStatusApi(id, receipt),
      findDone: async () => {
        const now = await DetailTicketApi({ id });
        return now.status === STATUS_RECEIVED ? now : null;
      },
    });

  // The status may have changed while the photos were on their way.
  const { status, status_label } = await DetailTicketApi({ id });
  switch (status) {
    case STATUS_STORE_CONFIRM:
    case STATUS_ORDERED:
      return sayArrived();
    case STATUS_RECEIVED:
      // These very photos may have said so, and only the answer got lost.
      if (lostWork.mayBeDone(arrival)) return sayArrived();
      return sendOnce({
        name: `hotline ${id} photos ${urls.join()}`,
        send: () => UpdateImageApi(id, receipt),
        findDone: async () => {
          const steps = await ListTicketTrackingApi({ ticket_id: id });
          const saved = steps.find(({ images }) => urls.every((url) => images?.includes(url)));
          // That the history doesn't show them proves nothing.
          if (!saved) throw new NoAnswerError();
          return DetailTicketApi({ id });
        },
        unclear: UNCLEAR,
      });
    default:
      throw new ServiceError(`Yêu cầu đã ở trạng thái "${status_label}" nên không nhận thêm ảnh.`);
  }
}
