import { appendFiles } from '@/data/multipart';
import { posmClient } from '@/data/rest/clients';
import type { UploadFile } from '@/platform/UploadFile';

import { posmRecord } from '../shared/posmResult';
import type { PosmScanRecord } from './PosmScanRecord';

interface ScannedCode {
  store_id: number;
  qrcode: string;
}

const pathOf = ({ store_id, qrcode }: ScannedCode) => `${store_id}/${encodeURIComponent(qrcode)}`;

/** The place that a code belongs to, if the store has it. */
export async function GetPosmApi(code: ScannedCode): Promise<PosmScanRecord | null> {
  const { Position, ...record } = await posmRecord<PosmScanRecord>(
    posmClient.get({ query: `/mobile/POSM/${pathOf(code)}` }),
  );
  return Position ? { Position, ...record } : null;
}

/** Adds photos of the material as it hangs there. */
export async function UploadPosmImageAPI(code: ScannedCode, photos: readonly UploadFile[]) {
  const variables = await appendFiles(new FormData(), { image_url: photos });
  return posmRecord(posmClient.postFormData({ query: `/mobile/uploadPosmImage/${pathOf(code)}`, variables }));
}

export interface Measured {
  /** In whole centimetres. */
  width: number;
  height: number;
  /** Without one, the place keeps its photo. */
  photo?: UploadFile;
}

export async function UploadPositionImageApi(id: number, { width, height, photo }: Measured) {
  const variables = await appendFiles(new FormData(), photo ? { image: photo } : {});
  variables.append('width', String(width));
  variables.append('height', String(height));
  return posmRecord(posmClient.postFormData({ query: `/mobile/position/uploadImage/${id}`, variables }));
}
