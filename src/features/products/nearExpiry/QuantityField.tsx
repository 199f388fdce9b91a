import { InputTitle } from '@/components/inputs/InputTitle';

interface Props {
  value: string;
  onChange: (digits: string) => void;
  error?: string;
}

export const QuantityField = ({ value, onChange, error }: Props) => (
  <InputTitle
    isForce
    title="Số lượng"
    value={value}
    onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
    error={error}
    inputProps={{
      placeholder: 'Số lượng',
      keyboardType: 'number-pad',
      maxLength: 6,
      selectTextOnFocus: true,
    }}
  />
);

/** What is wrong with a typed quantity. */
export const quantityError = (typed: string) => (Number(typed) > 0 ? undefined : 'Vui lòng nhập số lượng');
