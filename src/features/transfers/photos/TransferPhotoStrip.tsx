import type { ComponentProps } from 'react';

import { UploadedPhotoStrip } from '@/components/media/UploadedPhotoStrip';
import { uploadTo } from '@/data/calls/UploadImageApi';

import { MOST_PHOTOS } from './attachPhotos';

const upload = uploadTo('tfoutgoing');

type Props = Pick<ComponentProps<typeof UploadedPhotoStrip>, 'photos' | 'onChange'>;

export const TransferPhotoStrip = (strip: Props) => (
  <UploadedPhotoStrip {...strip} upload={upload} limit={MOST_PHOTOS} emptyText="Chạm vào đây để thêm ảnh" />
);
