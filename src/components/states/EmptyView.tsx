import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import type { MaterialIconName } from '../icons/Icon';
import { Icon } from '../icons/Icon';
import { SpokenText } from '../SpokenText';
import { Touchable } from '../Touchable';

export interface EmptyViewProps {
  icon?: MaterialIconName;
  text?: string;
  onPress?: () => void;
  /** What can be done about it, below the text. */
  action?: ReactNode;
}

/** Says that there is nothing here, or why. */
export function EmptyView({
  icon = 'information-outline',
  text = 'Không có dữ liệu',
  onPress,
  action,
}: EmptyViewProps) {
  const Area = onPress ? Touchable : View;
  return (
    <Area
      onPress={onPress}
      style={{
        flexGrow: 1,
        flexShrink: 1,
        minHeight: 160,
        paddingHorizontal: pageInset,
        paddingVertical: 24,
        gap: 12,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Icon materialIcon={icon} size={64} color={Colors.grayIcon} />
      <SpokenText role={action ? 'alert' : 'status'} color={Colors.warm_grey} style={{ textAlign: 'center' }}>
        {text}
      </SpokenText>
      {action}
    </Area>
  );
}
