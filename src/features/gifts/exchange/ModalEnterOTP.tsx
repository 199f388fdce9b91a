import { ScannedCodeField } from '@/components/media/ScannedCodeField';
import { useScanStop } from '@/components/media/useScanStop';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { GiftDialog } from './GiftDialog';

interface Props {
  code: string;
  changeOTP: (code: string) => void;
  onPressConfirm: () => void;
  onPressCancel: () => void;
}

/** Takes the one-time code that the customer tells, or shows to the camera. */
export function ModalEnterOTP({ code, changeOTP, onPressConfirm, onPressCancel }: Props) {
  const dispatch = useAppDispatch();
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const { isOnTop } = useRoute();
  const isStopped = useScanStop();
  return (
    <GiftDialog
      title="Vui lòng nhập OTP để xác nhận đổi quà"
      button={{ text: 'Xác nhận', disabled: !code.trim(), onPress: onPressConfirm }}
      onCancel={onPressCancel}
    >
      <ScannedCodeField
        title="Mã OTP"
        value={code}
        onChange={changeOTP}
        isAwaited={isHandset && isOnTop && !isStopped}
        openScanner={(onBackFromScanOTP) =>
          dispatch(actions.navChangeScreen({ screenName: 'SCAN_OTP_SCREEN', onBackFromScanOTP }))
        }
        inputProps={{
          placeholder: 'Nhập mã OTP',
          keyboardType: 'numeric',
          returnKeyType: 'done',
          // The phone has no business remembering it.
          autoComplete: 'off',
          selectTextOnFocus: true,
        }}
      />
    </GiftDialog>
  );
}
