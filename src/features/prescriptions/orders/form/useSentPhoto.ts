import { useEffect, useEffectEvent, useState } from 'react';

import { addOneFromLibrary } from '@/components/media/addPhotos';
import { uploadFileOf, type PickedImage } from '@/components/media/PickedImage';
import { uploadTo } from '@/data/calls/UploadImageApi';
import { useOverlay } from '@/navigation/useOverlay';
import type { UploadFile } from '@/platform/UploadFile';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { inWords } from './inWords';

const FAILED = 'Có lỗi xày ra vui lòng thử lại';
const REFUSED = 'Bạn vui lòng tải lại hình ảnh';

/** The form's photo, which is sent ahead so that the service can read it. */
export function useSentPhoto(taken: PickedImage) {
  const [file, setFile] = useState(() => uploadFileOf(taken));
  // An address goes with its photo: no other prescription's may be sent in its place.
  const [sent, setSent] = useState<readonly { file: UploadFile; address: string }[]>([]);
  const { busy, choose, tellFailure } = useOverlay();
  const dispatch = useAppDispatch();

  const upload = (photo: UploadFile, refused = FAILED) =>
    uploadTo('prescriptions')(photo)
      .then((address) => {
        setSent((others) => [...others, { file: photo, address }]);
        return address;
      })
      .catch(inWords(FAILED, refused));

  const uploadAhead = (photo: UploadFile) => void busy(upload(photo)).catch(tellFailure);
  const begin = useEffectEvent(() => uploadAhead(file));
  useEffect(() => begin(), []);

  function show(photo: UploadFile) {
    setFile(photo);
    uploadAhead(photo);
  }

  async function pick() {
    // Under the overlay, for the form must not go with the former photo while the new one is made ready.
    const [photo] = await busy(addOneFromLibrary({ within: 700 }));
    if (photo) show(photo);
  }

  const openCamera = () =>
    dispatch(actions.navMyCamera({ onSelectImage: (image) => show(uploadFileOf(image)) }));

  return {
    uri: file.uri,
    /**
     * The address of the very photo on show. One that did not get through is sent again; if the service doesn't take
     * it, another one is asked for.
     */
    addressToSend: async () => sent.find((photo) => photo.file === file)?.address ?? upload(file, REFUSED),
    replace: () =>
      choose({
        title: 'Tuỳ chọn',
        choices: [
          { text: 'Máy ảnh', onPress: openCamera },
          { text: 'Thư viện', onPress: () => void pick() },
        ],
      }),
  };
}

export type SentPhoto = ReturnType<typeof useSentPhoto>;
