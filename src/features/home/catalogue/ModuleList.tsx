import { useEffect, useEffectEvent, useState, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { ListModuleScreenQuery } from '@/__generated__/ListModuleScreenQuery.graphql';
import { BackButton } from '@/components/frame/BackButton';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { Page } from '@/components/frame/Page';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { SearchField } from '@/components/lists/SearchField';
import { EmptyView } from '@/components/states/EmptyView';
import { PageSpinner } from '@/components/states/PageSpinner';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { runOperation } from '@/data/graphql/runOperation';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';

import { ModuleMenuItem } from './ModuleMenuItem';
import { ModuleSearchItem } from './ModuleSearchItem';
import type { ModuleStatus } from './moduleStatus';
import { ASKED_PERMISSIONS, offeredSections } from './permissions';
import { searchMenu } from './searchMenu';
import { TilePlaceholder } from './TilePlaceholder';
import { useOffer } from './useOffer';

interface Props {
  placeholder: string;
  header: ReactElement;
  onPress: (entry: MenuHomeEntry) => void;
  statusOf?: (entry: MenuHomeEntry) => ModuleStatus;
}

/** Every feature that the employee may use, by section, with a search. */
export function ModuleList({ placeholder, header, onPress, statusOf }: Props) {
  const [search, setSearch] = useState('');
  const { arranged, mayUse, error, load, reload } = useOffer(() =>
    runOperation<ListModuleScreenQuery>(query, { permissions: ASKED_PERMISSIONS }),
  );
  const begin = useEffectEvent(load);
  useEffect(() => void begin(), []);

  const sections = offeredSections(arranged ?? []);
  const propsOf = (entry: MenuHomeEntry) => ({
    entry,
    status: statusOf?.(entry),
    onPress: () => onPress(entry),
  });
  const list = {
    ListHeaderComponent: header,
    keyboardShouldPersistTaps: 'handled',
    showsVerticalScrollIndicator: false,
    contentContainerStyle: styles.list,
  } as const;

  function body() {
    if (!arranged) return <PageSpinner />;
    if (search) {
      return (
        <FlatList
          {...list}
          data={searchMenu(sections, search).filter(mayUse)}
          keyExtractor={({ type }) => String(type)}
          ListEmptyComponent={<EmptyView text="Không tìm thấy tính năng" />}
          renderItem={({ item }) => <ModuleSearchItem {...propsOf(item)} />}
        />
      );
    }
    return (
      <FlatList
        {...list}
        data={sections.filter((section) => section.data.length > 0)}
        initialNumToRender={4}
        keyExtractor={({ title }) => title}
        renderItem={({ item: section }) => (
          <>
            <Text accessibilityRole="header" face="demiBold" size={FontSizes.medium} style={styles.title}>
              {section.title}
            </Text>
            <View style={styles.tiles}>
              {section.data.map((entry) =>
                mayUse(entry) ? (
                  <ModuleMenuItem key={entry.type} {...propsOf(entry)} />
                ) : (
                  <TilePlaceholder key={entry.type} />
                ),
              )}
            </View>
          </>
        )}
      />
    );
  }

  return (
    <Page backgroundColor={Colors.white}>
      <HeaderBar
        leftButton={<BackButton materialIcon="chevron-left" label="Quay lại" size={35} />}
        body={
          <View style={styles.search}>
            <SearchField value={search} onSearch={setSearch} delay={100} placeholder={placeholder} />
          </View>
        }
      />
      {body()}
      {/* Below them, so that it moves no tile. */}
      {error && !isAlreadyShown(error) ? <LoadFailedRow hasInset onRetry={() => void reload()} /> : null}
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { paddingVertical: 6, paddingRight: 12 },
  list: { paddingTop: 12, paddingBottom: 24 },
  title: { marginHorizontal: 12, marginTop: 12, marginBottom: 4 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6 },
});

const query = graphql`
  query ListModuleScreenQuery($permissions: [ApiPermissionInput!]!) {
    apiPermission(permissions: $permissions) {
      id
      name
      type
      resource_id
    }
  }
`;
