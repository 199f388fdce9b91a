import { useEffect } from 'react';

import { say } from '@/platform/screenReader';

import { Text, type TextProps } from './Text';

interface Props extends Omit<TextProps, 'role' | 'children'> {
  /** A status is less urgent. */
  role?: 'alert' | 'status';
  /** Said before it, where that is seen but not written here. */
  about?: string;
  children?: string | null;
}

/** What is wrong, or how things stand now. Screen readers say it as soon as it stands there. */
export function SpokenText({ role = 'alert', about, children, ...text }: Props) {
  const words = children && [about, children].filter(Boolean).join(': ');
  useEffect(() => {
    if (words) say(words);
  }, [words]);
  return (
    <Text role={role} {...text}>
      {children}
    </Text>
  );
}
