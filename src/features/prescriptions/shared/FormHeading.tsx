import { Title } from '@/components/Title';

/** Begins a part of a long form. */
export const FormHeading = ({ text }: { text: string }) => (
  <Title role="heading" style={{ paddingTop: 6, paddingBottom: 10 }}>
    {text}
  </Title>
);
