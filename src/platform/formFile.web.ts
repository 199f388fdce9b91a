import type { UploadFile } from '@/data/UploadFile';

export async function formFile({ uri, name, type }: UploadFile): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
