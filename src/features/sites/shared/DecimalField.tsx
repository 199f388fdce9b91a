import { InputTitle } from '@/components/inputs/InputTitle';

import { readDecimal } from './readDecimal';

export interface DecimalFieldProps {
  title: string;
  /** As typed. */
  value: string;
  onChangeText: (text: string) => void;
  /** Gives the number that a text stands for. */
  read?: (text: string) => number | undefined;
  onBlur?: () => void;
  /** What else there is to say of it. */
  error?: string;
}

/** What is wrong with a typed number, once there is one. */
export const numberFault = (text: string, read = readDecimal) =>
  text.trim() && read(text) === undefined ? 'Vui lòng nhập số, ví dụ 7,5' : undefined;

/** A number that a form can't go without, with either decimal mark. */
export const DecimalField = ({ read, onBlur, error, ...field }: DecimalFieldProps) => (
  <InputTitle
    {...field}
    isForce
    error={numberFault(field.value, read) ?? error}
    inputProps={{ keyboardType: 'decimal-pad', placeholder: '0', onBlur }}
  />
);
