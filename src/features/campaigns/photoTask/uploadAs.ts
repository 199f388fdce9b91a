import dayjs, { type Dayjs } from 'dayjs';

import { uploadTo } from '@/data/calls/UploadImageApi';
import type { UploadFile } from '@/platform/UploadFile';

let lastTime = 0;

/** The service keeps files by name, so two photos of one second must not share it. */
function nextSecond() {
  lastTime = Math.max(lastTime + 1000, Date.now());
  return dayjs(lastTime);
}

/** Uploads a photo under a name that tells the time, and gives its address. */
export const uploadAs = (
  service: 'campain' | 'checklist',
  photo: UploadFile,
  nameAt: (time: Dayjs) => string,
) => uploadTo(service)({ ...photo, name: nameAt(nextSecond()) });
