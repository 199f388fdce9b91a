import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';
import { useAppDispatch } from '@/store/hooks';

import { ModuleList } from './ModuleList';
import { ModuleMenuItem } from './ModuleMenuItem';
import { STATUS_MODULE_HOME } from './moduleStatus';
import { PillButton } from './PillButton';
import { SectionHead } from './SectionHead';

export interface FavouritesParams {
  menuFavorites: readonly MenuHomeEntry[];
  onUpdateFavoriteMenus?: (favourites: MenuHomeEntry[]) => void;
}

const codesOf = (entries: readonly MenuHomeEntry[]) => entries.map(({ type }) => type).join();

/** The same catalogue, to choose the features that home shows first. Nothing changes before "Lưu". */
export function FavouritesScreen() {
  const { params } = useRoute<'SearchModuleScreen'>();
  const [saved, setSaved] = useState(params.menuFavorites);
  const [favourites, setFavourites] = useState([...saved]);
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();

  useConfirmLeave(codesOf(favourites) !== codesOf(saved));

  const isFavourite = ({ type }: MenuHomeEntry) => favourites.some((favourite) => favourite.type === type);

  function save() {
    params.onUpdateFavoriteMenus?.(favourites);
    setSaved(favourites);
    dispatch(actions.menuSaveRequest({ data: favourites }));
    tell({ title: 'Thông báo', message: 'Bạn đã lưu thành công', button: 'OK' });
  }

  return (
    <ModuleList
      placeholder="Tìm kiếm tính năng..."
      onPress={(entry) => setFavourites([...favourites, entry])}
      statusOf={(entry) =>
        isFavourite(entry) ? STATUS_MODULE_HOME.STATUS_ADDED : STATUS_MODULE_HOME.STATUS_NOT_ADD
      }
      header={
        <>
          <SectionHead title="Đề xuất cho bạn">
            <PillButton text="Lưu" onPress={save} />
          </SectionHead>
          <View style={styles.tiles}>
            {favourites.map((entry) => (
              <ModuleMenuItem
                key={entry.type}
                entry={entry}
                status={STATUS_MODULE_HOME.STATUS_DELETE}
                onPress={() => setFavourites(favourites.filter((favourite) => favourite !== entry))}
              />
            ))}
          </View>
          <SectionHead title="Danh mục" />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6 },
});
