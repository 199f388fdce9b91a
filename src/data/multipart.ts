import { formFile } from '@/platform/formFile';
import type { UploadFile } from '@/platform/UploadFile';

export type Uploadables = Record<string, UploadFile | readonly UploadFile[]>;

/** Appends the files in their order: a list under `name[]`, a single one under its plain name. */
export async function appendFiles(form: FormData, uploadables: Uploadables) {
  for (const [name, files] of Object.entries(uploadables)) {
    const isList = Array.isArray(files);
    for (const file of isList ? (files as readonly UploadFile[]) : [files as UploadFile]) {
      form.append(isList ? `${name}[]` : name, await formFile(file));
    }
  }
  return form;
}
