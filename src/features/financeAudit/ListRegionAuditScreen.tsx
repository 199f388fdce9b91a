import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { Icon } from '@/components/icons/Icon';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { AuditSession } from './AuditSession';
import { newestFirst } from './newestFirst';
import { RegionMark } from './RegionMark';
import { useRegions } from './regions';
import { useOnReturn } from './useOnReturn';

export interface RegionListParams {
  currentInfoDb: AuditSession;
}

/** What was counted in a finance audit, region by region, and how far each has come. */
export function ListRegionAuditScreen() {
  const { currentInfoDb } = useRoute<'ListRegionAuditScreen'>().params;
  const regions = useRegions(currentInfoDb);
  const [name, setName] = useState('');
  const dispatch = useAppDispatch();
  useConfirmLeave(true, 'Bạn có chắc chắn muốn thoát kỳ kiểm toán này?', { no: 'Hủy', losesNothing: true });
  useOnReturn(regions.reload);

  const shown = newestFirst(regions.data?.financeCheckInventoryAreaCouchDB).filter((region) =>
    (region.name ?? '').toLowerCase().includes(name.toLowerCase()),
  );
  return (
    <ScreenFrame title={currentInfoDb.store?.code ?? ''}>
      <SearchField
        value={name}
        onSearch={setName}
        delay={1000}
        placeholder="Tên vùng..."
        maxLength={30}
        returnKeyType="done"
      />
      <PagedList
        source={listOfQuery(regions, shown)}
        emptyText={name ? `Không có vùng nào tên "${name}"` : 'Chưa có vùng nào được đếm'}
        renderItem={(region) => (
          <Card
            style={styles.card}
            onPress={() => dispatch(actions.navListProductInRegion({ infoRegion: region, currentInfoDb }))}
          >
            <RegionMark status={region.status} />
            <View style={styles.texts}>
              <Title>{region.name}</Title>
              <Text color={Colors.warm_grey}>
                {region.created_at ? dayjs.unix(region.created_at).format('DD-MM-YYYY HH:mm') : ''} ●{' '}
                {region.quantity} sản phẩm
              </Text>
            </View>
            <Icon materialIcon="chevron-right" size={28} color={Colors.warm_grey} />
          </Card>
        )}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
