import { DecimalField, type DecimalFieldProps } from './DecimalField';
import { readSize, sizeText } from './readSize';

/** A length or an area. Once it is typed, the field shows how it was read. */
export const SizeField = (field: Omit<DecimalFieldProps, 'read' | 'onBlur'>) => (
  <DecimalField
    {...field}
    read={readSize}
    onBlur={() => field.onChangeText(sizeText(readSize(field.value)) || field.value)}
  />
);
