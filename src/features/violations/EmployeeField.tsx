import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { getAppUserQuery } from '@/__generated__/getAppUserQuery.graphql';
import { PickerField } from '@/components/inputs/PickerField';
import { RowList } from '@/components/lists/RowList';
import { SearchField } from '@/components/lists/SearchField';
import { SearchRow } from '@/components/lists/SearchRow';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { ImageProgress } from '@/components/media/ImageProgress';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import type { RowOf } from '@/store/kit/RowOf';

const query = graphql`
  query getAppUserQuery($limit: Int, $page: Int, $name_like: String) {
    appUser(limit: $limit, page: $page, name_like: $name_like) {
      db_id
      employee_id
      avatar
      name
    }
  }
`;

export type Offender = RowOf<getAppUserQuery, 'appUser'>;

interface Props {
  value: Offender | null;
  onChange: (employee: Offender) => void;
  isForce: boolean;
  error?: string;
}

/** Who broke a rule, found by name among all employees. */
export const EmployeeField = ({ value, onChange, ...field }: Props) => (
  <PickerField
    {...field}
    title="Nhân viên"
    placeholder="Vui lòng chọn"
    value={value?.name}
    renderPicker={(close) => (
      <EmployeeSheet
        onClose={close}
        onPick={(employee) => {
          close();
          onChange(employee);
        }}
      />
    )}
  />
);

function EmployeeSheet({ onPick, onClose }: { onPick: (employee: Offender) => void; onClose: () => void }) {
  const [name, setName] = useState('');
  const employees = usePagedQuery<getAppUserQuery>(query, { name_like: name });
  return (
    <BottomSheet visible title="Danh sách nhân viên" height={500} onClose={onClose}>
      <SearchField placeholder="Nhập tên" delay={null} value={name} onSearch={setName} />
      <RowList
        source={employees}
        emptyText="Không tìm thấy nhân viên"
        renderItem={(employee) => (
          <SearchRow onPress={() => onPick(employee)}>
            <ImageProgress circle type="profile" source={{ uri: employee.avatar }} style={styles.face} />
            <View style={styles.texts}>
              <Title>{employee.name}</Title>
              <Text color={Colors.warm_grey}>{employee.employee_id}</Text>
            </View>
          </SearchRow>
        )}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  face: { width: 44, height: 44 },
  texts: { flex: 1, gap: 2 },
});
