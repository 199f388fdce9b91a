import type { UploadFile } from '@/platform/UploadFile';
import { systemAlert } from '@/platform/systemAlert';

/** A photo of a form that sends its photos ahead: its address at the service, or its file until it is there. */
export type FormPhoto = string | UploadFile;

/** Whether the service has every photo, so that the form may go with them. Otherwise it tells the user. */
export function areUploaded(photos: readonly FormPhoto[]): photos is readonly string[] {
  const missing = photos.filter((photo) => typeof photo !== 'string').length;
  if (missing > 0) {
    void systemAlert(
      'Thông báo',
      `${missing} ảnh chưa tải lên được. Vui lòng chạm "Thử lại" trên ảnh, hoặc xoá ảnh đó.`,
    );
  }
  return missing === 0;
}
