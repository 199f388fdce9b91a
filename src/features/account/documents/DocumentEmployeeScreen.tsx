import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { DocumentEmployeeScreenQuery } from '@/__generated__/DocumentEmployeeScreenQuery.graphql';
import { ElevatedView } from '@/components/frame/ElevatedView';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { openAddress } from '@/platform/openAddress';

const query = graphql`
  query DocumentEmployeeScreenQuery($limit: Int, $page: Int, $sub_type_like: String) {
    employeeDocument(limit: $limit, page: $page, sub_type_like: $sub_type_like) {
      db_id
      type_code
      sub_type_code
      type_description
      sub_type_description
      file
    }
  }
`;

/** The employee's own papers at the human resources department. */
export function DocumentEmployeeScreen() {
  const [search, setSearch] = useState('');
  const documents = usePagedQuery<DocumentEmployeeScreenQuery>(
    query,
    search ? { sub_type_like: search } : {},
    { limit: 10 },
  );

  return (
    <ScreenFrame title="Hồ sơ nhân viên">
      <SearchField value={search} onSearch={setSearch} delay={300} placeholder="Nhập loại tài liệu" />
      <PagedList
        source={documents}
        emptyText={search ? 'Không tìm thấy tài liệu' : 'Chưa có tài liệu'}
        renderItem={({ type_description, sub_type_description, file }) => (
          <Touchable disabled={!file} onPress={() => file && openAddress(file)}>
            <ElevatedView elevation={3} style={styles.card}>
              <ColorCircleView size={48} color={Colors.primaryKeyColor}>
                <Icon materialIcon="file-pdf-box" size={26} color={Colors.white} />
              </ColorCircleView>
              <View style={styles.texts}>
                <Text face="bold" size={FontSizes.h18}>
                  {type_description || 'Tài liệu'}
                </Text>
                <Text color={Colors.warm_grey} numberOfLines={2}>
                  {sub_type_description}
                </Text>
              </View>
            </ElevatedView>
          </Touchable>
        )}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 6,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: 2 },
});
