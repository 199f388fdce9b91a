import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Card } from '../Card';
import { Icon } from '../icons/Icon';
import { MyIcon } from '../icons/MyIcon';
import { Text } from '../Text';
import { DialogCard } from './DialogCard';
import { DialogContainer } from './DialogContainer';

interface ResultNoticeDialogProps {
  message: string;
  /** It went wrong. */
  isFailure?: boolean;
  onPressClose: () => void;
  /** Buttons that go on from here. */
  footer?: ReactNode;
}

/** Says how something went, over the whole screen. */
export const ResultNoticeDialog = ({
  message,
  isFailure = false,
  onPressClose,
  footer,
}: ResultNoticeDialogProps) => (
  <DialogContainer onBack={onPressClose}>
    <DialogCard title="Thông báo" onClose={onPressClose} footer={footer}>
      <Card style={styles.box}>
        <View style={styles.circle}>
          {isFailure ? (
            <Icon materialIcon="alert-outline" size={37} color={Colors.blue_50_104_173} />
          ) : (
            <MyIcon name="yes" size={37} color={Colors.blue_50_104_173} />
          )}
        </View>
        <Text face="demiBold" size={FontSizes.h18} color={Colors.blue_50_104_173} style={styles.message}>
          {message}
        </Text>
      </Card>
    </DialogCard>
  </DialogContainer>
);

const styles = StyleSheet.create({
  box: {
    minHeight: 192,
    marginBottom: 4,
    gap: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.iceBlue,
  },
  message: { textAlign: 'center' },
});
