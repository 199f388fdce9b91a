import { Image, type ImageContentFit } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/config/theme/Colors';

import { LoadingRing } from './LoadingRing';

const glyphs = { profile: 'account', request: 'wrench', order: 'pill', camera: 'camera' } as const;

export interface PictureSource {
  uri?: string | null;
}

interface Props {
  source?: PictureSource | null;
  style?: StyleProp<ViewStyle>;
  /** Rounds the picture to a circle as wide as the style says. */
  circle?: boolean;
  /** What stands in for a picture that is missing or can't be loaded. */
  type?: keyof typeof glyphs;
  /** The same in a way of the caller's own; null leaves no trace of the picture. */
  fallback?: ReactNode;
  resizeMode?: ImageContentFit;
  /** What a screen reader says, where the texts beside it don't say as much. */
  label?: string;
}

export function ImageProgress({
  source,
  style,
  circle = false,
  type = 'camera',
  fallback,
  resizeMode,
  label = '',
}: Props) {
  const uri = source?.uri;
  const [settled, setSettled] = useState<{ uri: string; hasFailed: boolean }>();
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const sides = [width, height].filter((side) => typeof side === 'number');
  const glyphSize = Math.min(uri || sides.length === 0 ? 20 : Infinity, ...sides);
  const shape: ViewStyle = {
    borderRadius: circle && typeof width === 'number' ? width / 2 : 0,
    overflow: 'hidden',
  };

  const isSettled = settled !== undefined && settled.uri === uri;
  if (!uri || (isSettled && settled.hasFailed)) {
    if (fallback !== undefined) return fallback;
    return (
      <View style={[styles.placeholder, shape, style]} {...(label && { role: 'img', 'aria-label': label })}>
        <Icon materialIcon={glyphs[type]} size={glyphSize} color={Colors.warm_grey} />
      </View>
    );
  }
  return (
    <View style={[styles.centered, shape, style]}>
      <Image
        source={{ uri }}
        contentFit={resizeMode}
        style={StyleSheet.absoluteFill}
        accessibilityLabel={label}
        onLoad={() => setSettled({ uri, hasFailed: false })}
        onError={() => setSettled({ uri, hasFailed: true })}
      />
      {!isSettled && <LoadingRing />}
    </View>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center', justifyContent: 'center' },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.greyBorder },
});
