import { Title } from '../Title';

/** Begins a part of a long form. */
export const FormHeading = ({ text }: { text: string }) => (
  <Title role="heading" style={{ paddingTop: 12, paddingBottom: 8 }}>
    {text}
  </Title>
);
