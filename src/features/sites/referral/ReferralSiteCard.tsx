import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { StatusChip } from '@/components/details/StatusChip';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { formatNumber } from '@/components/utils/numbers';
import { referralStatusOf } from '@/config/referralStatus';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { inMillions } from '../shared/inMillions';
import type { ReferralSite } from './ReferralSite';

interface Props {
  site: ReferralSite;
  onPress: () => void;
}

export function ReferralSiteCard({ site, onPress }: Props) {
  const status = referralStatusOf(site.status);
  return (
    <Card onPress={onPress} style={styles.card}>
      <ImageProgress source={{ uri: site.location_pictures?.[0] }} style={styles.photo} />
      <View style={styles.facts}>
        <View style={styles.head}>
          <Text face="demiBold" color={Colors.dark}>
            #{site.id}
          </Text>
          <StatusChip text={status.vi} color={status.color} />
        </View>
        <IconText materialIcon="map-marker" color={Colors.dark} text={site.address} />
        <View style={styles.line}>
          <IconText materialIcon="floor-plan" text={`${formatNumber(site.rental_area ?? 0)} m²`} />
          <IconText materialIcon="cash" text={`${inMillions(site.rental_price)} tr/tháng`} />
          <IconText materialIcon="clock-outline" text={dateText(site.created_at, 'DD/MM/YYYY HH:mm')} />
        </View>
        <View style={styles.line}>
          <IconText
            materialIcon="gift-outline"
            face="medium"
            color={Colors.primaryKeyColor}
            text={`Thưởng ${inMillions(site.referral_price?.price)} tr`}
          />
          <Text color={Colors.blue} style={styles.more}>
            Xem chi tiết
          </Text>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  photo: { width: 77, height: 77, borderRadius: Corners.control },
  facts: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  more: { marginLeft: 'auto', textDecorationLine: 'underline' },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4 },
});
