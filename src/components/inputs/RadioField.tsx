import { FieldCard, type FieldCardProps } from './FieldCard';
import { FieldTitle, type FieldTitleProps } from './FieldTitle';
import { RadioChoices, type RadioChoicesProps } from './RadioChoices';

interface Props extends RadioChoicesProps, FieldTitleProps, Pick<FieldCardProps, 'error' | 'children'> {}

/** A form's value of which all choices are in sight. */
export const RadioField = ({ error, children, choices, value, onChange, ...title }: Props) => (
  <FieldCard error={error}>
    <FieldTitle {...title} />
    <RadioChoices choices={choices} value={value} onChange={onChange} />
    {children}
  </FieldCard>
);
