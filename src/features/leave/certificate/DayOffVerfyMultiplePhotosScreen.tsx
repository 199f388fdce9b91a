import { useRoute } from '@/navigation/useRoute';

import { CertificateForm } from './CertificateForm';

/** A certificate of any number of pages. */
export const DayOffVerfyMultiplePhotosScreen = () => (
  <CertificateForm first={useRoute<'DayOffVerfyMultiplePhotosScreen'>().params.images ?? []} />
);
