import { DefaultAvatar } from '@/components/media/DefaultAvatar';
import { FallbackImage } from '@/components/media/FallbackImage';
import { Colors } from '@/config/theme/Colors';

interface Props {
  avatar?: string | null;
  size: number;
}

export const PersonPicture = ({ avatar, size }: Props) => (
  <FallbackImage
    source={avatar ? { uri: avatar } : undefined}
    styleContainer={{ width: size, height: size, borderRadius: size / 2 }}
    defaultView={
      <DefaultAvatar width={size} height={size} size={Math.round(size * 0.8)} borderColor={Colors.white} />
    }
  />
);
