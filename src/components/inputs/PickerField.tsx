import type { ComponentProps, ReactNode } from 'react';
import { useState } from 'react';

import { InputDropDown } from './InputDropDown';

export type PickerFieldProps = Omit<ComponentProps<typeof InputDropDown>, 'onPress' | 'value'>;

interface Props extends ComponentProps<typeof InputDropDown> {
  /** The question, drawn while it is open. */
  renderPicker: (close: () => void) => ReactNode;
}

/** A form's value that is chosen in a sheet of its own. */
export function PickerField({ renderPicker, ...field }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <>
      <InputDropDown {...field} onPress={() => setIsChoosing(true)} />
      {isChoosing && renderPicker(() => setIsChoosing(false))}
    </>
  );
}
