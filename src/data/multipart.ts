import { formFile } from '@/platform/formFile';
import type { UploadFile } from '@/platform/UploadFile';

import { inSession } from './authFailure';
import { ServiceError } from './ServiceError';

/** A file, or a text that stands in its place: the address of one that the service has, or nothing. */
export type SentFile = UploadFile | string;

export type Uploadables = Record<string, SentFile | readonly SentFile[]>;

/** A phone that runs out of room clears away what apps keep for a while, photos that wait to be sent among it. */
async function readFile(file: UploadFile) {
  try {
    return await formFile(file);
  } catch {
    throw new ServiceError(
      'Có ảnh không còn trong bộ nhớ của máy nên chưa gửi được. Vui lòng xoá ảnh đó và thêm lại.',
    );
  }
}

/** Appends the files in their order: a list under `name[]`, a single one under its plain name. */
export async function appendFiles(form: FormData, uploadables: Uploadables) {
  for (const [name, files] of Object.entries(uploadables)) {
    const isList = Array.isArray(files);
    for (const file of isList ? (files as readonly SentFile[]) : [files as SentFile]) {
      form.append(
        isList ? `${name}[]` : name,
        typeof file === 'string' ? file : await inSession(readFile(file)),
      );
    }
  }
  return form;
}
