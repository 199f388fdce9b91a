import { useFeatureHost } from '../dispatch/useFeatureHost';
import { useStoreUpdate } from '../store/useStoreUpdate';
import { ModuleList } from './ModuleList';
import { SectionHead } from './SectionHead';

/** The catalogue of features. A touch opens one. */
export function ListModuleScreen() {
  const { locate } = useStoreUpdate();
  const { changeScreen, choosers } = useFeatureHost(locate);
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
