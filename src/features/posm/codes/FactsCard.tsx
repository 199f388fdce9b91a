import { Card } from '@/components/Card';
import { Facts, type Fact } from '@/components/details/Facts';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';

import type { Material } from './findCodedPlace';

export const factsOf = ({
  vn_name,
  name,
  start_time,
  end_time,
  description,
  width,
  height,
}: Material): Fact[] => [
  ['Tên:', vn_name || name],
  ['Bắt đầu:', dateText(start_time, 'HH:mm - DD/MM/YYYY')],
  ['Kết thúc:', dateText(end_time, 'HH:mm - DD/MM/YYYY')],
  ['Mô tả:', description],
  ['Chiều dài:', width],
  ['Chiều cao:', height],
];

/** What is known of a place or of its material, a line each. */
export const FactsCard = ({ title, facts }: { title: string; facts: readonly Fact[] }) => (
  <Card style={{ marginVertical: 12 }}>
    <Title role="heading">{title}</Title>
    <Facts facts={facts} />
  </Card>
);
