import { Image } from 'react-native';

import { ImageProgress } from '@/components/media/ImageProgress';
import appIcon from '@/resources/images/app-icon.png';

interface Props {
  uri: string | null | undefined;
  size: number;
}

/** A notification's own picture in a circle, or the app's icon. */
export function NotificationPicture({ uri, size }: Props) {
  const shape = { width: size, height: size, borderRadius: size / 2 };
  return (
    <ImageProgress
      circle
      source={{ uri }}
      style={shape}
      resizeMode="cover"
      fallback={<Image source={appIcon} style={shape} alt="" />}
    />
  );
}
