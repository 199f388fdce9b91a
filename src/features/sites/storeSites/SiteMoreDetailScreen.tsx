import { Card } from '@/components/Card';
import { Facts, type Fact } from '@/components/details/Facts';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { formatCurrency, formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useRoute } from '@/navigation/useRoute';

import type { StoreSite } from './StoreSite';

export interface MoreDetailParams {
  currentSite: Partial<StoreSite>;
}

const inUnit = (value: number | null | undefined, unit: string) =>
  value ? `${formatNumber(value)} ${unit}` : null;

/** In the service's words, or yes and no in ours. */
const inWords = (value?: string | boolean | null) =>
  typeof value === 'boolean' ? (value ? 'Có' : 'Không') : value;

/** What premises are like, and what is around them. */
export function SiteMoreDetailScreen() {
  const site = useRoute<'SiteMoreDetailScreen'>().params.currentSite;
  const cards: Record<string, readonly Fact[]> = {
    'Thông tin mặt bằng': [
      ['Mặt tiền', site.frontage],
      ['Chiều ngang', inUnit(site.width, 'm')],
      ['Chiều dài', inUnit(site.length, 'm')],
      ['Diện tích', inUnit(site.area, 'm²')],
      ['Giá thuê chưa thuế', site.price ? `${formatCurrency(site.price)} / tháng` : null],
      ['Thời gian bắt đầu thuê'],
      ['Thời gian kết thúc'],
    ],
    'Môi trường xung quanh': [
      ['Cây xanh', inWords(site.has_tree)],
      ['Bán hàng rong', inWords(site.has_hawker)],
      ['Văn phòng', inWords(site.has_office)],
      ['Trường học', inWords(site.has_school)],
      ['Nhà máy', inWords(site.has_factory)],
      ['Bệnh viện', inWords(site.has_hospitals)],
      ['Trạm xe buýt', inWords(site.has_coach_station)],
      ['Công trường', inWords(site.has_construction_permit)],
      ['Chùa/Đền thờ', inWords(site.has_churches_temples)],
    ],
  };
  return (
    <BarFrame title="Thông tin cơ bản">
      <ScrollBody>
        {Object.entries(cards).map(([title, facts]) => (
          <Card key={title}>
            <Text role="heading" face="demiBold" size={FontSizes.medium} color={Colors.blue}>
              {title}
            </Text>
            <Facts facts={facts} />
          </Card>
        ))}
      </ScrollBody>
    </BarFrame>
  );
}
