import { InputTitle } from '@/components/inputs/InputTitle';

import { readDecimal } from './readDecimal';

interface Props {
  title: string;
  /** As typed. */
  value: string;
  onChangeText: (text: string) => void;
}

/** What is wrong with a typed number, once there is one. */
export const numberFault = (text: string) =>
  text.trim() && readDecimal(text) === undefined ? 'Vui lòng nhập số, ví dụ 7,5' : undefined;

/** A size or a price that a form can't go without, with either decimal mark. */
export const DecimalField = (field: Props) => (
  <InputTitle
    {...field}
    isForce
    error={numberFault(field.value)}
    inputProps={{ keyboardType: 'decimal-pad', placeholder: '0' }}
  />
);
