import { useFeatureHost } from '../shared/dispatch/useFeatureHost';
import { ModuleList } from './ModuleList';
import { SectionHead } from './SectionHead';

/** The catalogue of features. A touch opens one. */
export function CatalogueScreen() {
  const { changeScreen, choosers } = useFeatureHost();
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
