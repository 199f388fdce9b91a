import { useRoute } from '@/navigation/useRoute';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';

export interface NotificationContentParams {
  title: string;
  body: string;
}

/** A plain text to read. */
export function NotificationContentScreen() {
  const { title, body } = useRoute<'NotificationContentScreen'>().params;
  return (
    <BarFrame title={title}>
      <ScrollBody>
        <Text selectable size={FontSizes.medium}>
          {body}
        </Text>
      </ScrollBody>
    </BarFrame>
  );
}
