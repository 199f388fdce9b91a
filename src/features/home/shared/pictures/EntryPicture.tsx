import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { Colors } from '@/config/theme/Colors';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';

import { FeaturePicture } from './FeaturePicture';
import { pictures, type PictureName } from './pictures';

interface Props {
  entry: Pick<MenuHomeEntry, 'icon' | 'iconMaterial'>;
  size?: number;
}

const isDrawn = (icon = ''): icon is PictureName => Object.hasOwn(pictures, icon);

/** A catalogue entry's picture. Favourites are kept whole, so one may name a picture that is no longer there. */
export function EntryPicture({ entry: { icon, iconMaterial }, size = 45 }: Props) {
  if (isDrawn(icon)) return <FeaturePicture icon={icon} size={size} />;
  const glyph = (iconMaterial ?? 'apps') as MaterialIconName;
  return <Icon materialIcon={glyph} size={size} color={Colors.green_25_172_0} />;
}
