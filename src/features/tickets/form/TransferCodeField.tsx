import { Button } from '@/components/buttons/Button';
import { InputTitle } from '@/components/inputs/InputTitle';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { CODE_LENGTH } from '../shared/transferCode';

interface Props {
  value: string;
  onChange: (code: string) => void;
  /** Called once a code was read. */
  onScanned: () => void;
}

/** The code of the transfer that a request is about: typed, or read off its slip. */
export function TransferCodeField({ value, onChange, onScanned }: Props) {
  const dispatch = useAppDispatch();
  function takeCode({ sku }: { sku: string }) {
    onChange(sku);
    onScanned();
  }
  return (
    <InputTitle
      title="Mã ITRF"
      isForce
      value={value}
      onChangeText={onChange}
      // A longer code that was scanned is shown whole, so that it can be seen what is wrong with it.
      inputProps={{ keyboardType: 'number-pad', maxLength: Math.max(CODE_LENGTH, value.length) }}
      before={
        <Text face="demiBold" size={FontSizes.medium}>
          ITRF -
        </Text>
      }
      after={
        <Button
          text="Quét mã"
          look="compact"
          onPress={() => dispatch(actions.navReceiptScan({ onScanReceipt: takeCode }))}
        />
      }
    />
  );
}
