import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';
import { RefreshControl } from '@/platform/RefreshControl';
import { actions } from '@/store/actions';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';
import { useAppDispatch } from '@/store/hooks';

import { ModuleMenuItem } from './catalogue/ModuleMenuItem';
import { PillButton } from './catalogue/PillButton';
import { SectionHead } from './catalogue/SectionHead';
import { TilePlaceholder } from './catalogue/TilePlaceholder';

interface Props {
  /** What the employee has chosen. */
  menuFavorites: readonly MenuHomeEntry[];
  /** Null keeps a place free. */
  favourites: readonly (MenuHomeEntry | null)[];
  menus: readonly (MenuHomeEntry | null)[];
  onUpdateFavoriteMenus: () => void;
  /** Perhaps only a part of the features is there. */
  hasFailed: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  changeScreen: (code: number) => void;
  /** Stands above the features. */
  children: ReactNode;
}

export function HomeGridBody({
  menuFavorites,
  favourites,
  menus,
  onUpdateFavoriteMenus,
  hasFailed,
  isRefreshing,
  onRefresh,
  changeScreen,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const { bottom } = useInsets();

  const tiles = (entries: readonly (MenuHomeEntry | null)[]) => (
    <View style={styles.tiles}>
      {entries.map((entry, index) =>
        entry ? (
          <ModuleMenuItem key={entry.type} entry={entry} onPress={() => changeScreen(entry.type)} />
        ) : (
          <TilePlaceholder key={`free ${index}`} />
        ),
      )}
    </View>
  );

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom + 32 }}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={onRefresh}
          colors={[Colors.primaryKeyColor]}
          tintColor={Colors.primaryKeyColor}
        />
      }
    >
      {children}
      <SectionHead title="Đề xuất cho bạn">
        <PillButton
          text="Điều chỉnh"
          materialIcon="tune-variant"
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'SearchModuleScreen',
                menuFavorites,
                onUpdateFavoriteMenus,
              }),
            )
          }
        />
      </SectionHead>
      {tiles(favourites)}
      <SectionHead title="Danh mục Employee App">
        <PillButton
          isFilled
          text="Xem thêm"
          onPress={() => dispatch(actions.navChangeScreen({ screenName: 'ListModuleScreen' }))}
        />
      </SectionHead>
      {/* Two lines, read from top to bottom and then to the right. */}
      {tiles(menus.filter((_, index) => index % 2 === 0))}
      {tiles(menus.filter((_, index) => index % 2 === 1))}
      {/* Below them, so that it moves no tile. */}
      {hasFailed ? <LoadFailedRow hasInset onRetry={onRefresh} /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6 },
});
