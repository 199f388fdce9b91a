/*
 * Shows the picture components with images that load, images that fail and no image at all, then
 * collages and photo editors. The pictures are made in code as SVG data URIs, so the working
 * samples need neither network nor files. Pictures, Collages and Photos are separate exports that
 * draw on the same three images, and only Photos keeps state.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AvatarFrame } from '@/components/media/AvatarFrame';
import { DefaultAvatar } from '@/components/media/DefaultAvatar';
import { FallbackImage } from '@/components/media/FallbackImage';
import { ImageProgress } from '@/components/media/ImageProgress';
import { PhotoCollage } from '@/components/media/PhotoCollage';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { PillIcon } from '@/components/media/PillIcon';
import { PulseRipple } from '@/components/media/PulseRipple';
import { ShippingIcon } from '@/components/media/ShippingIcon';
import { SliderImage } from '@/components/media/SliderImage';
import { SourceListImage } from '@/components/media/SourceListImage';
import { Colors } from '@/config/theme/Colors';
import type { UploadFile } from '@/platform/UploadFile';

import { Section } from '../Section';

const row = { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 12 } as const;
/**
 * Shared by most image samples, so differences between them come from source, type and circle and
 * not from size; the smaller boxes are written out where size is the point.
 */
const square = { width: 60, height: 60 };

/**
 * Makes a 600 by 400 picture with a label on a plain background, so it is clear which image ended
 * up where. The text is placed in the markup as it stands, so it should hold no "&" or "<".
 */
const drawn = (text: string, color: string) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><rect width="600" height="400" fill="${color}"/><text x="300" y="240" font-size="120" text-anchor="middle" fill="white">${text}</text></svg>`;
  // The encoding is required: a "#" in a colour would otherwise start the URI fragment and cut the
  // SVG off, and quotes and spaces are not valid in a URI either.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
};
/**
 * The collages below cycle through these with index % 3, so adding or removing an image means
 * changing that number too.
 */
const images = [drawn('1', Colors.green), drawn('2', Colors.orange), drawn('3', Colors.purple)];
const photo = { uri: images[0]! };
/**
 * Meant to fail to load, so that fallbacks come into view. SourceListImage gets it ahead of photo,
 * to show what happens when the first source of a list is no use.
 */
const missing = { uri: '/no-such-picture.png' };

export const Pictures = () => (
  <View>
    <Section name="ImageProgress: shown, none, not to be loaded">
      <View style={row}>
        <ImageProgress source={photo} style={square} circle />
        <ImageProgress source={photo} style={square} />
        <ImageProgress style={square} type="profile" circle />
        <ImageProgress style={square} type="order" />
        <ImageProgress source={missing} style={square} type="request" />
        <ImageProgress style={{ width: 60, height: 30 }} type="request" />
        <ImageProgress style={{ width: 30, height: 30 }} type="profile" circle />
        <ImageProgress source={missing} style={{ width: 16, height: 16 }} />
      </View>
    </Section>
    <Section name="FallbackImage, SourceListImage, PillIcon, DefaultAvatar, AvatarFrame, ShippingIcon, PulseRipple">
      <View style={row}>
        <FallbackImage source={photo} defaultView={<PillIcon />} />
        <FallbackImage source={missing} defaultView={<PillIcon />} />
        <SourceListImage source={[missing, photo]} style={square} />
        <DefaultAvatar />
        <AvatarFrame source={photo} />
        <ShippingIcon colorIcon={Colors.blue} />
        <PulseRipple color={Colors.blue} size={12} style={{ margin: 20 }} />
      </View>
    </Section>
    <Section name="SliderImage">
      <SliderImage images={images} width={300} height={180} imageStyle={{ height: 160 }} />
    </Section>
  </View>
);

/**
 * For a count of 7 the images run 1, 2, 3, 1, 2, 3, 1. That count appears a second time with
 * showsAll, so the shortened and the full collage can be compared.
 */
export const Collages = () => (
  <View>
    {[1, 2, 3, 4, 5, 7].map((count) => (
      <Section key={count} name={`PhotoCollage: ${count}`}>
        <PhotoCollage images={Array.from({ length: count }, (_, index) => images[index % 3]!)} />
      </Section>
    ))}
    <Section name="PhotoCollage: 7, all of them">
      <PhotoCollage showsAll images={Array.from({ length: 7 }, (_, index) => images[index % 3]!)} />
    </Section>
  </View>
);

export function Photos() {
  // Starts empty, so PhotoStrip first shows its state without photos, and what is added lasts only
  // while the component is mounted.
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const nothing = () => undefined;
  // slice(1, 2) marks just the second image as failed, using the same string that is in images. A
  // limit of 3 equals the number of images, which gives the full state. The last PhotoTiles gets
  // neither onAdd nor onRemove.
  return (
    <View>
      <Section name="PhotoStrip">
        <PhotoStrip photos={photos} onChange={setPhotos} />
      </Section>
      <Section name="PhotoTiles: one did not get through">
        <PhotoTiles images={images} failed={images.slice(1, 2)} onAdd={nothing} onRemove={nothing} />
      </Section>
      <Section name="PhotoTiles: as many as may be">
        <PhotoTiles images={images} limit={3} isGrid onAdd={nothing} onRemove={nothing} />
      </Section>
      <Section name="PhotoTiles: to look at">
        <PhotoTiles images={images} />
      </Section>
    </View>
  );
}
