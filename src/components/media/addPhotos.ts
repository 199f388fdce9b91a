import { reportFault } from '@/data/reportFault';
import type { UploadFile } from '@/platform/UploadFile';
import { AccessRefusedError, pickPhotos, takePhoto, type PhotoOptions } from '@/platform/photoPicker';
import { systemAlert } from '@/platform/systemAlert';

import { askForSettings } from './askForSettings';

const accessLacks = {
  camera: 'Bạn vui lòng cấp quyền truy cập ảnh và camera cho ứng dụng',
  storage: 'Bạn vui lòng cấp quyền truy cập bộ nhớ cho ứng dụng, để máy lưu được ảnh chụp',
};

/** No photos where the user gave none; what went wrong is shown. */
async function orNone(photos: Promise<UploadFile[]>): Promise<UploadFile[]> {
  try {
    return await photos;
  } catch (error) {
    reportFault(error);
    if (error instanceof AccessRefusedError) askForSettings(accessLacks[error.to]);
    else systemAlert('Thông báo', 'Không lấy được ảnh. Vui lòng thử lại');
    return [];
  }
}

/** One new photo, or none. */
export const addFromCamera = (options?: PhotoOptions) => orNone(takePhoto(options));

/** Any number of photos of the phone's library. */
export const addFromLibrary = (options?: PhotoOptions) => orNone(pickPhotos({ ...options, several: true }));

/** One photo of the phone's library, or none. */
export const addOneFromLibrary = (options?: PhotoOptions) => orNone(pickPhotos(options));

export interface SourceOptions extends PhotoOptions {
  /** Photos of the library have a limit of their own. */
  libraryWithin?: PhotoOptions['within'];
  /** One photo of the library at a time. */
  oneByOne?: boolean;
}

/** Lets the user choose where the photos come from. */
export const addPhotos = ({ libraryWithin, oneByOne, ...options }: SourceOptions = {}) =>
  new Promise<UploadFile[]>((resolve) => {
    const pick = oneByOne ? addOneFromLibrary : addFromLibrary;
    void systemAlert('Tuỳ chọn', '', [
      { text: 'Máy ảnh', onPress: () => resolve(addFromCamera(options)) },
      {
        text: 'Thư viện',
        onPress: () => resolve(pick({ ...options, within: libraryWithin ?? options.within })),
      },
      { text: 'Đóng', style: 'cancel', onPress: () => resolve([]) },
    ]);
  });
