import { useState } from 'react';

import type { SeenRequest } from '../actions/leaveActions';
import type { LeaveSide } from '../leaveQueries';
import { CertificatePhotoGuide } from './CertificatePhotoGuide';
import { useCertificatePhotos } from './useCertificatePhotos';

/** The guide first, then the photos. Draw the `guide` anywhere on the screen. */
export function useGuidedCertificate(side: LeaveSide, request: SeenRequest) {
  const [isOpen, setIsOpen] = useState(false);
  const addCertificate = useCertificatePhotos();
  const close = () => setIsOpen(false);

  function go() {
    close();
    void addCertificate(side, request);
  }

  return {
    start: () => setIsOpen(true),
    guide: isOpen ? <CertificatePhotoGuide onContinue={go} onClose={close} /> : null,
  };
}
