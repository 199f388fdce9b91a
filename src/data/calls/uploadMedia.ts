import { MEDIA_UPLOAD_URL } from '@/config/settings';
import type { UploadFile } from '@/platform/UploadFile';

import { callService } from '../callService';
import { appendFiles } from '../multipart';
import { checkGateway, isRefusal } from '../NoAnswerError';
import { ServiceError } from '../ServiceError';

async function uploadOne(photo: UploadFile): Promise<string> {
  // The service takes every picture for a PNG, and wants to hear so.
  const body = await appendFiles(new FormData(), { image: { ...photo, type: 'image/PNG' } });
  const { status, text } = await callService(MEDIA_UPLOAD_URL, { method: 'POST', body });
  checkGateway(status);
  const { data } = JSON.parse(text) as { data?: unknown };
  if (typeof data !== 'string' || !data) throw new ServiceError();
  return data;
}

/** Uploads pictures to the media service, each by itself, and gives their addresses in the same order. */
export const uploadMedia = (photos: readonly UploadFile[]): Promise<string[]> =>
  Promise.all(photos.map(uploadOne)).catch((error: unknown) => {
    throw isRefusal(error) ? error : new ServiceError('Có lỗi xảy ra khi upload hình, vui lòng thử lại');
  });
