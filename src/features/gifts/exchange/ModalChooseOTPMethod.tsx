import { RadioChoices } from '@/components/inputs/RadioChoices';

import { GiftDialog } from './GiftDialog';
import { otpWays } from './otpWays';

interface Props {
  /** The position of the chosen way. */
  way: number;
  onChoose: (way: number) => void;
  onPressSendOTP: () => void;
  onPressCancel: () => void;
}

/** Asks how the customer is to get the one-time code. */
export const ModalChooseOTPMethod = ({ way, onChoose, onPressSendOTP, onPressCancel }: Props) => (
  <GiftDialog
    title="Bạn cần chọn phương thức gửi OTP trước khi thực hiện đổi quà"
    button={{ text: 'Gửi OTP', onPress: onPressSendOTP }}
    onCancel={onPressCancel}
  >
    <RadioChoices
      choices={otpWays.map(({ label }, value) => ({ label, value }))}
      value={way}
      onChange={onChoose}
    />
  </GiftDialog>
);
