import { Button, type ButtonProps } from '@/components/buttons/Button';

/** Runs what was filled in. As tall and as round as the fields above it. */
export const EntranceButton = (props: Pick<ButtonProps, 'text' | 'onPress'>) => (
  <Button {...props} style={{ minHeight: 54, marginVertical: 0, borderRadius: 10 }} />
);
