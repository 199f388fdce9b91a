import { View } from 'react-native';

import { FieldTitle } from '@/components/inputs/FieldTitle';
import type { SentFile } from '@/data/multipart';

import { PhotoSlots } from './PhotoSlots';
import type { SitePlace } from './SitePlace';

const views = ['Chính diện', 'Bên phải', 'Bên trái'] as const;

/** One for each view of the premises; null where none was taken. */
export type Photos = readonly (SentFile | null)[];

export const noPhotos: Photos = views.map(() => null);

/** What is sent: the map, then the views. An empty text keeps the place of a missing one. */
export const uploadsOf = ({ location_image }: Pick<SitePlace, 'location_image'>, photos: Photos) =>
  [location_image, ...photos].map((photo) => photo ?? '');

interface Props {
  photos: Photos;
  /** Without it the photos are only looked at. */
  onChange?: (photos: Photos) => void;
}

/** The premises from the front and from both sides. */
export const PremisesPhotos = ({ photos, onChange }: Props) => (
  <View style={{ gap: 6, marginBottom: 10 }}>
    <FieldTitle isForce title="Hình chụp mặt bằng" />
    <PhotoSlots
      slots={views.map((caption, index) => ({ caption, photo: photos[index] ?? null }))}
      onFill={
        onChange &&
        ((index, photo) => onChange(photos.map((other, place) => (place === index ? photo : other))))
      }
    />
  </View>
);
