import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { GiftDialog } from './GiftDialog';

const results = {
  ModalSendOTPSuccess: { isGood: true, text: 'Gửi mã OTP thành công', button: 'OK', next: 'ModalEnterOTP' },
  ModalSendOTPError: { isGood: false, text: '', button: 'Thử lại', next: 'ModalChooseOTPMethod' },
  ModalExchangeSuccess: {
    isGood: true,
    text: 'Đổi quà thành công',
    button: 'Tiếp tục đổi quà',
    next: null,
  },
  ModalExchangeError: { isGood: false, text: '', button: 'Thử lại', next: 'ModalEnterOTP' },
} as const;

export type GiftResult = keyof typeof results;

/** The dialogs between "Đổi quà" and the gift. */
export type GiftStep = GiftResult | 'ModalChooseOTPMethod' | 'ModalEnterOTP';

interface Props {
  result: GiftResult;
  /** What the service says of it. */
  message?: string;
  /** Goes where the one button leads. */
  onGo: (next: GiftStep | null) => void;
}

/** Says what came of a code that was sent, or of an exchange. */
export function GiftResultDialog({ result, message, onGo }: Props) {
  const { isGood, text, button, next } = results[result];
  return (
    <GiftDialog title="Thông báo" button={{ text: button, onPress: () => onGo(next) }}>
      <View style={{ alignItems: 'center', gap: 12 }}>
        <Icon
          materialIcon={isGood ? 'check-circle' : 'alert-octagon'}
          size={64}
          color={isGood ? Colors.green : Colors.red}
        />
        <Text size={FontSizes.medium} style={{ textAlign: 'center' }}>
          {message ?? text}
        </Text>
      </View>
    </GiftDialog>
  );
}
