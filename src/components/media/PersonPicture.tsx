import { Colors } from '@/config/theme/Colors';

import { DefaultAvatar } from './DefaultAvatar';
import { FallbackImage } from './FallbackImage';

interface Props {
  avatar?: string | null;
  size: number;
}

/** A person by photo, or by a stand-in for one. */
export const PersonPicture = ({ avatar, size }: Props) => (
  <FallbackImage
    source={avatar ? { uri: avatar } : undefined}
    styleContainer={{ width: size, height: size, borderRadius: size / 2 }}
    defaultView={
      <DefaultAvatar width={size} height={size} size={Math.round(size * 0.8)} borderColor={Colors.white} />
    }
  />
);
