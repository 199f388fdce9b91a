import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Facts } from '@/components/details/Facts';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ImageProgress } from '@/components/media/ImageProgress';
import { PhotoSlides } from '@/components/media/PhotoSlides';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { GUIDE_VI_PHAM } from '@/features/help/shared/guides/GUIDE_VI_PHAM';
import { useRoute } from '@/navigation/useRoute';

import type { Breach } from './breaches';

export interface ViolateDetailParams {
  data: Breach;
}

export function ViolateDetailScreen() {
  const { data } = useRoute<'VIOLATE_DETAIL_SCREEN'>().params;
  return (
    <BarFrame title="Chi tiết vi phạm" guide={GUIDE_VI_PHAM}>
      <ScrollBody>
        <Card>
          <View style={styles.who}>
            <ImageProgress circle type="profile" style={styles.face} />
            <View style={styles.name}>
              <Text face="bold" size={FontSizes.medium} color={Colors.dark}>
                {data.employee_name || data.place}
              </Text>
              <Text color={Colors.warm_grey}>{data.employee_code || 'Khu vực vi phạm'}</Text>
            </View>
          </View>
          <PhotoSlides images={data.images} />
          <Facts
            facts={[
              ['Thời gian', dateText(data.report_time, 'DD/MM/YYYY, HH:mm')],
              ['Loại vi phạm', data.breach_type],
              ['Tuần tra', data.patrol],
              ['Nội dung vi phạm', data.description],
            ]}
          />
        </Card>
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  who: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  face: { width: 50, height: 50 },
  name: { flex: 1, gap: 2 },
});
