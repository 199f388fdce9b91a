import { InputTitle } from '@/components/inputs/InputTitle';

interface Props {
  value: string;
  onChange: (digits: string) => void;
  error?: string;
}

export const QuantityField = ({ value, onChange, error }: Props) => (
  <InputTitle
    isForce
    isQuantity
    title="Số lượng"
    value={value}
    onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
    error={error}
    inputProps={{
      placeholder: 'Số lượng',
      maxLength: 6,
      selectTextOnFocus: true,
    }}
  />
);

/** What is wrong with a typed quantity. None may be left: then it is 0. */
export const quantityError = (typed: string) => (typed ? undefined : 'Vui lòng nhập số lượng');
