import type { ReactNode } from 'react';
import { View } from 'react-native';

import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingMask } from '@/components/states/LoadingMask';
import { LoadingView } from '@/components/states/LoadingView';
import { OverlaySpinner } from '@/components/states/OverlaySpinner';
import { PageSpinner } from '@/components/states/PageSpinner';
import { Text } from '@/components/Text';

const nothing = () => undefined;

const Area = ({ height = 110, children }: { height?: number; children: ReactNode }) => (
  <View style={{ height, marginBottom: 12 }}>
    <Text style={{ padding: 12 }}>Danh sách phía dưới</Text>
    {children}
  </View>
);

export const States = () => (
  <View>
    <Area>
      <LoadingView />
    </Area>
    <Area>
      <LoadingMask />
    </Area>
    <Area>
      <OverlaySpinner />
    </Area>
    <Area>
      <PageSpinner />
    </Area>
    <Area height={220}>
      <EmptyView text="Chưa có sản phẩm cận date" icon="package-variant" />
    </Area>
    <Area height={260}>
      <EmptyRetryView description="Lỗi kết nối" onRetryPress={nothing} />
    </Area>
  </View>
);
