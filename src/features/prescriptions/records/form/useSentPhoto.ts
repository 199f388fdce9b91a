import { useEffect, useEffectEvent, useState } from 'react';

import { addPhotos } from '@/components/media/addPhotos';
import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { useOverlay } from '@/navigation/useOverlay';
import type { UploadFile } from '@/platform/UploadFile';

import { inWords } from './inWords';

/** The form's photo, which is sent ahead so that the service can read it. */
export function useSentPhoto(first: UploadFile) {
  const [file, setFile] = useState(first);
  // An address goes with its photo: no other prescription's may be sent in its place.
  const [sent, setSent] = useState<readonly { file: UploadFile; address: string }[]>([]);
  const { busy, tellFailure } = useOverlay();

  const upload = (photo: UploadFile) =>
    UploadImageApi([photo], 'prescriptions')
      .then(([stored]) => {
        const address = stored!.url;
        setSent((others) => [...others, { file: photo, address }]);
        return address;
      })
      .catch(inWords('Có lỗi xày ra vui lòng thử lại'));

  const uploadAhead = (photo: UploadFile) => void busy(upload(photo)).catch(tellFailure);
  const begin = useEffectEvent(() => uploadAhead(first));
  useEffect(() => begin(), []);

  return {
    uri: file.uri,
    /** The address of the very photo on show. One that did not get through is sent again. */
    addressToSend: async () => sent.find((photo) => photo.file === file)?.address ?? upload(file),
    async replace() {
      const [photo] = await addPhotos({ within: 700 });
      if (!photo) return;
      setFile(photo);
      uploadAhead(photo);
    },
  };
}

export type SentPhoto = ReturnType<typeof useSentPhoto>;
