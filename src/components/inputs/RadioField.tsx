import { FieldCard, type FieldCardProps } from './FieldCard';
import { FieldTitle, type FieldTitleProps } from './FieldTitle';
import { RadioChoices, type RadioChoicesProps } from './RadioChoices';

interface Props<Value>
  extends RadioChoicesProps<Value>, FieldTitleProps, Pick<FieldCardProps, 'error' | 'children'> {}

/** A form's value of which all choices are in sight. */
export const RadioField = <Value extends string | number>({
  error,
  children,
  choices,
  value,
  onChange,
  ...title
}: Props<Value>) => (
  <FieldCard title={title.title} error={error}>
    <FieldTitle {...title} />
    <RadioChoices choices={choices} value={value} onChange={onChange} />
    {children}
  </FieldCard>
);
