import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { SearchEmployeeSimpleScreenQuery } from '@/__generated__/SearchEmployeeSimpleScreenQuery.graphql';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { RowList } from '@/components/lists/RowList';
import { SearchFrame } from '@/components/lists/SearchFrame';
import { SearchRow } from '@/components/lists/SearchRow';
import { DefaultAvatar } from '@/components/media/DefaultAvatar';
import { FallbackImage } from '@/components/media/FallbackImage';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';

import type { FoundEmployee } from './ShiftCalendarFilter';

const query = graphql`
  query SearchEmployeeSimpleScreenQuery(
    $limit: Int
    $page: Int
    $employee_id_like: String
    $name_like: String
  ) {
    appUser(
      employee_id_like: $employee_id_like
      limit: $limit
      name_like: $name_like
      page: $page
      type: Employee
    ) {
      id
      db_id
      name
      position
      avatar
      employee_id
    }
  }
`;

export interface SearchEmployeeSimpleParams {
  /** Gets the chosen employee, once the search has gone back. */
  onSelectEmployee: (employee: FoundEmployee) => void;
}

/** Finds a colleague by employee ID or, when the text doesn't begin with a digit, by name. */
export function SearchEmployeeSimpleScreen() {
  const { params, goBack } = useRoute<'SearchEmployeeSimpleScreen'>();
  const [search, setSearch] = useState('');
  const found = useGraphQuery<SearchEmployeeSimpleScreenQuery>(
    query,
    { limit: 256, page: 1, ...(/^\d/.test(search) ? { employee_id_like: search } : { name_like: search }) },
    { force: true, skip: !search },
  );

  function choose(employee: FoundEmployee) {
    Keyboard.dismiss();
    goBack();
    params.onSelectEmployee(employee);
  }

  return (
    <SearchFrame value={search} onSearch={setSearch} delay={800} placeholder="Nhập mã nhân viên">
      {search ? (
        <RowList
          source={listOfQuery(found, found.data?.appUser)}
          emptyText="Không tìm thấy nhân viên"
          renderItem={(employee) => (
            <SearchRow onPress={() => choose(employee)}>
              <FallbackImage
                source={employee.avatar}
                defaultView={<DefaultAvatar width={44} height={44} size={28} />}
              />
              <View style={{ flex: 1, gap: 2 }}>
                <Text face="medium" color={Colors.dark}>
                  {employee.name}
                </Text>
                <Text color={Colors.warm_grey}>{employee.employee_id}</Text>
              </View>
            </SearchRow>
          )}
        />
      ) : (
        <EmptyView icon="account-search-outline" text="Tìm theo mã hoặc theo tên nhân viên" />
      )}
    </SearchFrame>
  );
}
