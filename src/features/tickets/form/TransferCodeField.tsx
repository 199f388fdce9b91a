import { ScannedCodeField } from '@/components/media/ScannedCodeField';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';

import { CODE_LENGTH, readTransferCode } from '../shared/transferCode';

interface Props {
  value: string;
  onChange: (code: string) => void;
  /** Called once a code was read. */
  onScanned: () => void;
}

/** The code of the transfer that a request is about: typed, or read off its slip. */
export const TransferCodeField = ({ value, onChange, onScanned }: Props) => (
  <ScannedCodeField
    title="Mã ITRF"
    isForce
    value={value}
    onChange={onChange}
    onScan={(code) => {
      onChange(readTransferCode(code));
      onScanned();
    }}
    limit={{ maxLength: CODE_LENGTH, read: readTransferCode }}
    inputProps={{ placeholder: `${CODE_LENGTH} chữ số`, keyboardType: 'number-pad' }}
    before={
      <Text face="demiBold" size={FontSizes.medium}>
        ITRF -
      </Text>
    }
  />
);
