import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { StatusChip } from '@/components/details/StatusChip';
import { PagedList } from '@/components/lists/PagedList';
import type { PagedSource } from '@/components/lists/usePagedList';
import { ImageProgress } from '@/components/media/ImageProgress';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { inMillions } from '../shared/inMillions';
import { referralOf, storeSiteColor, type StoreSite } from './StoreSite';

/** One of the lists of proposed premises. */
export function StoreSiteTab({ source }: { source: PagedSource<StoreSite> }) {
  const dispatch = useAppDispatch();

  const open = (site: StoreSite, index: number) =>
    dispatch(
      actions.navDetailSite({
        currentSite: referralOf(site),
        index,
        returnDataFromDetailSite: ({ newCoordinate }) => source.changeRow(site.db_id, newCoordinate),
      }),
    );

  return (
    <PagedList
      source={source}
      emptyText="Oops! Chưa có thông tin mặt bằng"
      renderItem={(site, index) => (
        <Card style={styles.card} onPress={() => open(site, index)}>
          <ImageProgress source={{ uri: site.images?.[0] }} style={styles.photo} />
          <View style={styles.facts}>
            <StatusChip text={site.status ?? ''} color={storeSiteColor(site.db_status)} />
            <IconText
              materialIcon="map-marker"
              color={Colors.dark}
              text={[site.code, site.address].filter(Boolean).join(' ● ')}
            />
            <View style={styles.line}>
              <IconText materialIcon="floor-plan" text={`${formatNumber(site.area ?? 0)} m²`} />
              <IconText materialIcon="road-variant" text={site.frontage} />
              <IconText materialIcon="cash" text={`${inMillions(site.price)} tr/tháng`} />
            </View>
          </View>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  photo: { width: 77, height: 77, borderRadius: Corners.control },
  facts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4 },
});
