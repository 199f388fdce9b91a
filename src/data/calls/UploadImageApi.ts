import type { UploadFile } from '@/platform/UploadFile';

import { appendFiles } from '../multipart';
import { uploadClient } from '../rest/clients';
import { restResult, saysCode200 } from '../rest/restResult';
import { ServiceError } from '../ServiceError';

type ServiceName =
  | 'prescriptions'
  | 'ticket-hotline'
  | 'tfoutgoing'
  | 'cash_collection'
  | 'campain'
  | 'maintenance-requests'
  | 'checklist';

/** Uploads pictures and gives their addresses, in the same order. */
export async function UploadImageApi(images: readonly UploadFile[], service_name: ServiceName) {
  const form = await appendFiles(new FormData(), { images });
  form.append('service_name', service_name);
  const answer = uploadClient.postFormData({
    query: '/upload/images?original_filename=true',
    variables: form,
  });
  const { records = [] } = await restResult<{ url: string }>(answer, saysCode200);
  if (records.filter(({ url }) => url).length < images.length)
    throw new ServiceError('Tải ảnh lên không thành công, vui lòng thử lại');
  return records.map(({ url }) => url);
}

/** For photos that go to a service one by one. */
export const uploadTo = (service_name: ServiceName) => async (photo: UploadFile) =>
  (await UploadImageApi([photo], service_name))[0]!;
