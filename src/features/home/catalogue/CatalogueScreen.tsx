import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';

import { useFeatureHost } from '../shared/dispatch/useFeatureHost';
import { ModuleList } from './ModuleList';
import { SectionHead } from './SectionHead';

export interface CatalogueParams {
  /** Finds the store that a feature misses. */
  updateStore: () => Promise<void>;
}

/** The catalogue of features. A touch opens one. */
export function CatalogueScreen() {
  const { params } = useRoute<'ListModuleScreen'>();
  const { busy } = useOverlay();
  const { changeScreen, choosers } = useFeatureHost(() => void busy(params.updateStore()));
  return (
    <>
      <ModuleList
        placeholder="Tìm kiếm tính năng.."
        header={<SectionHead title="Danh mục Employee App" />}
        onPress={({ type }) => changeScreen(type)}
      />
      {choosers}
    </>
  );
}
