import { View } from 'react-native';

import { EmptyView } from '@/components/states/EmptyView';
import { TabView } from '@/components/tabs/TabView';

const tabs = ['Tiến độ', 'Danh sách sản phẩm'].map((title) => ({
  title,
  content: <EmptyView text={title} />,
}));

export const Tabs = () => (
  <>
    {[false, true].map((hasDots) => (
      <View key={String(hasDots)} style={{ height: 280 }}>
        <TabView tabs={tabs} hasDots={hasDots} />
      </View>
    ))}
  </>
);
