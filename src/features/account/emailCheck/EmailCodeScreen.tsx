import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { NoAnswerError } from '@/data/NoAnswerError';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { Bilingual, bilingualDialog } from './Bilingual';
import { EmailCheckField } from './EmailCheckField';
import { EmailCheckPage } from './EmailCheckPage';
import { sendEmailCode } from './sendEmailCode';
import { useCountdown } from './useCountdown';
import { verifyEmailCode } from './verifyEmailCode';

export interface EmailCodeParams {
  email: string;
  department_id: number;
}

/** Takes the one-time code that was sent to the employee's company address. */
export function EmailCodeScreen() {
  const { params, goBack } = useRoute<'OPT_POPUP_SCREEN'>();
  const { email = '', department_id } = params;
  const dispatch = useAppDispatch();
  const { busy, tell, tellFailure } = useOverlay();
  const { left, restart } = useCountdown(59);
  const [code, setCode] = useState('');
  const [codeError, setCodeError] = useState<string>();

  async function verify(typed = code) {
    Keyboard.dismiss();
    setCodeError(typed ? undefined : 'Bạn chưa nhập opt/ Please enter your OTP');
    if (!typed) return;
    try {
      await busy(verifyEmailCode(typed));
      tell({
        ...bilingualDialog,
        message: 'Xác nhận email thành công!/ Email confirmation successful!',
        onClose: () => dispatch(actions.navMain()),
      });
    } catch (error) {
      if (isAlreadyShown(error) || error instanceof NoAnswerError) tellFailure(error, bilingualDialog);
      else setCodeError('Mã OTP hết hạn hoặc không chính xác!/ OTP is expired or incorrect');
    }
  }

  async function sendAgain() {
    if (left > 0) {
      tell({
        ...bilingualDialog,
        message: "Chưa hết thời gian để gửi lại Opt / Time's not up yet to resend Opt",
      });
      return;
    }
    try {
      await busy(sendEmailCode({ department_id, email }));
      // What was said of the code before doesn't hold for the new one.
      setCode('');
      setCodeError(undefined);
      tell({ ...bilingualDialog, message: 'Đã gửi lại opt / Resend opt', onClose: restart });
    } catch (error) {
      tellFailure(error, bilingualDialog);
    }
  }

  const address = <Text color={Colors.blue}>{email}</Text>;
  return (
    <EmailCheckPage onClose={goBack}>
      <View style={styles.icon}>
        <Icon materialIcon="check-circle" size={72} color={Colors.green} />
      </View>
      <Bilingual
        vi="Mã OTP đã được gửi thành công!"
        en="OTP request sent successfully!"
        face="bold"
        size={FontSizes.h18}
      />
      <Text style={styles.centred}>
        Mã kích hoạt đã được gửi tới email {address} Vui lòng kiểm tra và thực hiện xác nhận ngay!
      </Text>
      <Text color={Colors.warm_grey} style={styles.centred}>
        OTP has sent to your email {address} Please check!
      </Text>
      <EmailCheckField
        value={code}
        onChangeText={setCode}
        placeholder="Nhập mã OTP/Enter your OTP"
        autoComplete="one-time-code"
        onSubmitEditing={({ nativeEvent }) => void verify(nativeEvent.text.trim())}
        error={codeError}
      />
      <Button text="GỬI MÃ XÁC NHẬN/ VERIFY" onPress={() => void verify()} />
      <Touchable onPress={() => void sendAgain()}>
        <Bilingual
          vi={`Bạn chưa nhận được mã? GỬI LẠI OTP (${left}s)`}
          en={`You have not received the code? RESENT OTP (${left}s)`}
          color={left > 0 ? Colors.warm_grey : Colors.primaryKeyColor}
          style={styles.link}
        />
      </Touchable>
    </EmailCheckPage>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  centred: { textAlign: 'center' },
  link: { paddingVertical: 8 },
});
