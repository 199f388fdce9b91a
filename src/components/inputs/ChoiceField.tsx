import { ChoiceSheet, type Choice } from '../sheets/ChoiceSheet';
import { PickerField, type PickerFieldProps } from './PickerField';

type Props<Option> = PickerFieldProps &
  Choice<Option> & {
    value: Option | null | undefined;
    onChange: (option: Option) => void;
    /** The sheet's title, where it isn't the field's. */
    question?: string;
  };

/** One of several options, which may come from a service. */
export const ChoiceField = <Option,>({
  source,
  labelOf,
  searchHint,
  confirmText,
  marked,
  value,
  onChange,
  question,
  ...field
}: Props<Option>) => (
  <PickerField
    {...field}
    value={value == null ? null : labelOf(value)}
    renderPicker={(close) => (
      <ChoiceSheet
        title={question ?? field.title}
        source={source}
        labelOf={labelOf}
        searchHint={searchHint}
        confirmText={confirmText}
        marked={value ?? marked}
        onPick={onChange}
        onClose={close}
      />
    )}
  />
);
