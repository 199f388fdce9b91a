import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabView } from '@/components/tabs/TabView';
import { pageInset } from '@/config/theme/Shapes';
import { useRoom } from '@/platform/useRoom';

interface Props {
  /** The running count. */
  card: ReactElement;
  /** The pages get the card where it has to scroll away with them. */
  renderProgress: (card?: ReactElement) => ReactNode;
  renderProducts: (card?: ReactElement) => ReactNode;
}

/** How a count comes on, and its products, under the card of the count. */
export function CountTabs({ card, renderProgress, renderProducts }: Props) {
  const { isLow } = useRoom();
  return (
    <>
      {isLow ? null : card}
      <TabView
        hasDots
        tabs={[
          {
            title: 'Tiến độ',
            content: renderProgress(isLow ? <View style={styles.onPage}>{card}</View> : undefined),
          },
          { title: 'Danh sách SKU', content: renderProducts(isLow ? card : undefined) },
        ]}
      />
    </>
  );
}

// The card brings the margins of the page.
const styles = StyleSheet.create({ onPage: { marginHorizontal: -pageInset, marginBottom: 5 } });
