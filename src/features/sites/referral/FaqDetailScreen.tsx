import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { HtmlView } from '@/components/html/HtmlView';
import { Title } from '@/components/Title';
import { useRoute } from '@/navigation/useRoute';

import type { ReferralFaqEntry } from './referralApi';

export interface SiteFaqParams {
  item: ReferralFaqEntry;
  /** Its place among the questions, from 0. */
  index: number;
}

/** One answer about proposing premises. */
export function FaqDetailScreen() {
  const { item, index } = useRoute<'FaqDetailScreen'>().params;
  return (
    <BarFrame title="FAQ">
      <ScrollBody>
        <Card>
          <Title role="heading">
            {index + 1}. {item.title}
          </Title>
        </Card>
        <Card>
          <HtmlView html={item.body} />
        </Card>
      </ScrollBody>
    </BarFrame>
  );
}
