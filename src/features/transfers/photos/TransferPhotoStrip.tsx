import type { ComponentProps } from 'react';

import { UploadedPhotoStrip } from '@/components/media/UploadedPhotoStrip';
import { UploadImageApi } from '@/data/calls/UploadImageApi';
import type { UploadFile } from '@/platform/UploadFile';

import { MOST_PHOTOS } from './attachPhotos';

const upload = async (photo: UploadFile) => (await UploadImageApi([photo], 'tfoutgoing'))[0]!.url;

type Props = Pick<ComponentProps<typeof UploadedPhotoStrip>, 'photos' | 'onChange'>;

export const TransferPhotoStrip = (strip: Props) => (
  <UploadedPhotoStrip {...strip} upload={upload} limit={MOST_PHOTOS} emptyText="Bấm vào đây để thêm ảnh" />
);
