import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';

import { DarkStatusBar } from './DarkStatusBar';
import { ElevatedView } from './ElevatedView';

export interface BarProps {
  leftButton?: ReactNode;
  body?: ReactNode;
  rightView?: ReactNode;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

interface BareBarProps extends Pick<BarProps, 'backgroundColor' | 'style'> {
  elevation?: number;
  children: ReactNode;
}

/** The strip at the top of a screen, clear of the status bar. It grows with what it holds. */
export function Bar({ backgroundColor = Colors.primaryKeyColor, elevation, style, children }: BareBarProps) {
  const { top, left, right } = useInsets();
  return (
    <ElevatedView
      elevation={elevation}
      style={[
        { backgroundColor, paddingTop: top, paddingLeft: left, paddingRight: right, minHeight: top + 56 },
        style,
      ]}
    >
      {backgroundColor === Colors.white ? <DarkStatusBar /> : null}
      {children}
    </ElevatedView>
  );
}
