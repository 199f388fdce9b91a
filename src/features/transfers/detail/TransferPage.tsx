import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { IconText } from '@/components/details/IconText';
import { TimelineItem } from '@/components/details/TimelineItem';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { SoughtProduct, TransferOrder } from '../TransferOrder';
import { linesInOrder } from './linesInOrder';
import { TransferLineRow } from './TransferLineRow';

interface Props {
  order: TransferOrder;
  product?: SoughtProduct;
  /** Stands below the order's history. */
  children?: ReactNode;
}

/** One transfer order: its way, its history and its products. */
export function TransferPage({ order, product, children }: Props) {
  const { details, history_status, from, to } = order;
  const steps = history_status ?? [];
  return (
    <BarFrame title={order.transfer_id}>
      <ScrollBody>
        <Card>
          <IconText
            materialIcon="map-marker-radius"
            iconColor={Colors.red2}
            color={Colors.dark}
            text={`${from ?? ''} đến ${to ?? ''}`}
          />
        </Card>
        <Card>
          <CollapsibleSection title="Trạng thái đơn hàng">
            {steps.map(({ status, created_by_name, created_at }, index) => (
              <TimelineItem key={index} isLast={index === steps.length - 1}>
                <Text color={Colors.dark}>{`${status ?? ''} - ${created_by_name ?? ''}`}</Text>
                <Text size={FontSizes.small} color={Colors.warm_grey}>
                  {created_at}
                </Text>
              </TimelineItem>
            ))}
          </CollapsibleSection>
          {children}
        </Card>
        <Card>
          <CollapsibleSection
            title="Danh sách"
            count={details ? `${details.length} sản phẩm` : 'Chưa có thông tin'}
          >
            <View>
              {linesInOrder(details ?? []).map((line, index) => (
                <TransferLineRow
                  key={`${line.sku} ${index}`}
                  line={line}
                  isSought={product?.erp_sku != null && line.sku === product.erp_sku}
                />
              ))}
            </View>
          </CollapsibleSection>
        </Card>
      </ScrollBody>
    </BarFrame>
  );
}
