import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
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
  /** The employee has seen which codes are missing. */
  onContinue: () => void;
  /** Unsent totes of other stores. */
  elsewhere: readonly UnsentTote[];
}

/** What there is to say of the last code, and of totes that can't be seen here. */
export function ToteNotices({ notice, broken, onContinue, elsewhere }: Props) {
  const stores = [...new Set(elsewhere.map(({ store }) => store?.code))].join(', ');
  return (
    <View style={styles.notices}>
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
          <Button text="Đã hiểu" onPress={onContinue} />
        </View>
      ) : null}
      {elsewhere.length > 0 ? (
        <Text color={Colors.warm_grey} style={styles.text}>
          {`Còn ${elsewhere.length} mã chưa gửi của ${stores}. Chúng hiện lại khi bạn cập nhật về cửa hàng đó.`}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notices: { marginHorizontal: pageInset },
  text: { paddingBottom: 10 },
  broken: { paddingBottom: 10, gap: 6 },
});
