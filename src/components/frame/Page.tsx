import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';

import { useInsets } from '../theme/useInsets';

interface PageProps {
  backgroundColor: string;
  children: ReactNode;
}

/** A whole screen, whose foot stays clear of the system's own controls and of the keyboard. */
export function Page({ backgroundColor, children }: PageProps) {
  const { bottom } = useInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1, backgroundColor }}>
      <View style={{ flex: 1, paddingBottom: bottom }}>{children}</View>
    </KeyboardAvoidingView>
  );
}
