import { useRoute } from '@/navigation/useRoute';

import { CertificateForm } from './CertificateForm';

/** A certificate of one page. */
export function DayOffVerfyScreen() {
  const { image } = useRoute<'DayOffVerfyScreen'>().params;
  return <CertificateForm first={image ? [image] : []} limit={1} />;
}
