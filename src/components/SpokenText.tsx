import { useEffect } from 'react';

import { say } from '@/platform/screenReader';

import { Text, type TextProps } from './Text';

interface Props extends Omit<TextProps, 'role' | 'children'> {
  /** A status is less urgent. */
  role?: 'alert' | 'status';
  children?: string | null;
}

/** What is wrong, or how things stand now. Screen readers say it as soon as it stands there. */
export function SpokenText({ role = 'alert', children, ...text }: Props) {
  useEffect(() => {
    if (children) say(children);
  }, [children]);
  return (
    <Text role={role} {...text}>
      {children}
    </Text>
  );
}
