import { DecimalField, type DecimalFieldProps } from './DecimalField';
import { readSize, sizeText } from './readSize';

/** A length or an area. Once it is typed, the field shows how it was read. */
export function SizeField(field: Omit<DecimalFieldProps, 'read' | 'onBlur'>) {
  const { value, onChangeText } = field;
  const read = sizeText(readSize(value)) || value;
  return <DecimalField {...field} read={readSize} onBlur={() => read !== value && onChangeText(read)} />;
}
