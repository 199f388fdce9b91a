import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useKeyboardHeight } from '@/platform/useKeyboardHeight';
import { useInsets } from '@/platform/useInsets';

interface PageProps {
  backgroundColor: string;
  children: ReactNode;
}

/** A whole screen, whose foot stays clear of the system's own controls and of the keyboard. */
export function Page({ backgroundColor, children }: PageProps) {
  const { bottom } = useInsets();
  const keyboard = useKeyboardHeight();
  return (
    <View style={{ flex: 1, paddingBottom: bottom + keyboard, backgroundColor }}>
      {/* A padding holds back nothing that floats. */}
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  );
}
