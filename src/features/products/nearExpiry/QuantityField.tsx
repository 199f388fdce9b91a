import { InputTitle } from '@/components/inputs/InputTitle';
import { readWhole } from '@/components/inputs/readWhole';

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
    onChangeText={(text) => onChange(readWhole(text))}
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
