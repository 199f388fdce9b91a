import { ScrollView, StyleSheet, View } from 'react-native';

import { SpokenText } from '@/components/SpokenText';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import type { UnsentTote } from '@/store/totes/unsentTotes';

import type { ToteNotice } from './ToteWork';
import type { BrokenOrder } from './useBrokenOrder';

interface Props {
  notice: ToteNotice | null;
  broken: BrokenOrder | null;
  /** Unsent totes of other stores. */
  elsewhere: readonly UnsentTote[];
}

/** What there is to say of the last code, and of totes that can't be seen here. It leaves room for what stands below. */
export function ToteNotices({ notice, broken, elsewhere }: Props) {
  const stores = [...new Set(elsewhere.map(({ store }) => store?.code))].join(', ');
  return (
    <ScrollView style={styles.notices} keyboardShouldPersistTaps="handled">
      {notice ? (
        <SpokenText face="medium" size={FontSizes.medium} color={Colors.red2} style={styles.text}>
          {notice.message}
        </SpokenText>
      ) : null}
      {broken ? (
        <View style={styles.broken}>
          <SpokenText face="medium" size={FontSizes.medium} color={Colors.red2}>
            {broken.message}
          </SpokenText>
          <Text size={FontSizes.medium} color={Colors.red2}>
            {`Chưa ghi: ${broken.codes.join(', ')}`}
          </Text>
        </View>
      ) : null}
      {elsewhere.length > 0 ? (
        <Text color={Colors.warm_grey} style={styles.text}>
          {`Còn ${elsewhere.length} mã chưa gửi của ${stores}. Chúng hiện lại khi bạn cập nhật về cửa hàng đó.`}
        </Text>
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  notices: { flexGrow: 0, marginHorizontal: pageInset },
  text: { paddingBottom: 10 },
  broken: { paddingBottom: 10, gap: 6 },
});
