import type { UploadFile } from './UploadFile';

export async function formFile({ uri, name, type }: UploadFile): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
