import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import type { DepartmentQuery } from '@/__generated__/DepartmentQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { Layer } from '@/components/layers/Layer';
import { LayerTitle } from '@/components/layers/LayerTitle';
import { foldText } from '@/components/lists/foldText';
import type { ListSource } from '@/components/lists/ListSource';
import { RowList } from '@/components/lists/RowList';
import { PickerRow } from '@/components/lists/PickerRow';
import { SearchField } from '@/components/lists/SearchField';
import { Colors } from '@/config/theme/Colors';
import type { RowOf } from '@/store/kit/RowOf';

export type Department = RowOf<DepartmentQuery, 'department'>;

interface Props {
  visible: boolean;
  departments: ListSource<Department>;
  selected: Department | null;
  onSelect: (department: Department) => void;
  onClose: () => void;
}

/** Stays with its screen, so that the search is still there when it opens again. */
export function ModalDepartment({ visible, departments, selected, onSelect, onClose }: Props) {
  const [search, setSearch] = useState('');
  const wanted = foldText(search.trim());
  const found = departments.rows.filter(({ name }) => foldText(name.trim()).includes(wanted));

  function close() {
    Keyboard.dismiss();
    onClose();
  }

  return (
    <Layer slides visible={visible} onClose={onClose} style={styles.dim}>
      <View style={styles.layer}>
        <View style={styles.card}>
          <LayerTitle style={styles.title}>Chọn bộ phận làm việc/Your Department</LayerTitle>
          <SearchField
            value={search}
            onSearch={setSearch}
            delay={0}
            placeholder="Tìm bộ phận/Search Your Department"
          />
          <RowList
            source={{ ...departments, rows: found }}
            emptyText="Không tìm thấy bộ phận"
            renderItem={(department) => (
              <PickerRow
                label={department.name}
                isPicked={department.db_id === selected?.db_id}
                onPress={() => onSelect(department)}
              />
            )}
          />
          <Button text="Đóng / Close" style={styles.button} onPress={close} />
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: Colors.overView2 },
  layer: { flex: 1, justifyContent: 'center', padding: 16 },
  card: { flex: 1, maxHeight: 640, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.white },
  title: { padding: 16, paddingBottom: 4, textAlign: 'center' },
  button: { margin: 10 },
});
