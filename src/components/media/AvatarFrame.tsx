import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ElevatedView } from '@/components/frame/ElevatedView';

import { ImageProgress, type PictureSource } from './ImageProgress';

interface Props {
  source?: PictureSource | null;
  style?: StyleProp<ViewStyle>;
  shadowVisible?: boolean;
  children?: ReactNode;
}

/** A person's photo in a round, shadowed frame. */
export const AvatarFrame = ({ source, style, shadowVisible = true, children }: Props) => (
  <ElevatedView
    elevation={shadowVisible ? 5 : 0}
    style={[
      {
        width: 76,
        height: 76,
        borderRadius: 38,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: 'rgba(255,255,255,0.5)',
      },
      style,
    ]}
  >
    <ImageProgress
      source={source}
      type="profile"
      circle
      label="Ảnh đại diện"
      style={{ width: 70, height: 70 }}
    />
    {children}
  </ElevatedView>
);
