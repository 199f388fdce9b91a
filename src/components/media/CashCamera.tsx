import { useRoute } from '@/navigation/useRoute';

import { CameraScreen } from './CameraScreen';

/** The camera alone. */
export function CashCamera() {
  const { params } = useRoute<'CashCamera'>();
  return <CameraScreen onSelectImage={params.onSelectImage} />;
}
