import { formFile } from '@/platform/formFile';
import type { UploadFile } from '@/platform/UploadFile';

import { inSession } from './authFailure';

/** A file, or a text that stands in its place: the address of one that the service has, or nothing. */
export type SentFile = UploadFile | string;

export type Uploadables = Record<string, SentFile | readonly SentFile[]>;

/** Appends the files in their order: a list under `name[]`, a single one under its plain name. */
export async function appendFiles(form: FormData, uploadables: Uploadables) {
  for (const [name, files] of Object.entries(uploadables)) {
    const isList = Array.isArray(files);
    for (const file of isList ? (files as readonly SentFile[]) : [files as SentFile]) {
      form.append(
        isList ? `${name}[]` : name,
        typeof file === 'string' ? file : await inSession(formFile(file)),
      );
    }
  }
  return form;
}
