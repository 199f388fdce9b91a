import { InputTitle } from '@/components/inputs/InputTitle';

import { readDecimal, readSize, sizeText } from './readDecimal';

interface Props {
  title: string;
  /** As typed. */
  value: string;
  onChangeText: (text: string) => void;
}

/** What is wrong with a typed number, once there is one. */
export const numberFault = (text: string, read = readDecimal) =>
  text.trim() && read(text) === undefined ? 'Vui lòng nhập số, ví dụ 7,5' : undefined;

/** A number that a form can't go without, with either decimal mark. */
export const DecimalField = (field: Props) => (
  <InputTitle
    {...field}
    isForce
    error={numberFault(field.value)}
    inputProps={{ keyboardType: 'decimal-pad', placeholder: '0' }}
  />
);

/** A length or an area. Once it is typed, the field shows how it was read. */
export const SizeField = (field: Props) => (
  <InputTitle
    {...field}
    isForce
    error={numberFault(field.value, readSize)}
    inputProps={{
      keyboardType: 'decimal-pad',
      placeholder: '0',
      onBlur: () => field.onChangeText(sizeText(readSize(field.value)) || field.value),
    }}
  />
);
