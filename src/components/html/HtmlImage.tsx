import { Image } from 'expo-image';
import { useState } from 'react';

import type { ImageBlock } from './htmlBlocks';

interface HtmlImageProps extends ImageBlock {
  maxWidth: number;
}

/** A picture at its own size, or as wide as it may be. */
export function HtmlImage({ uri, alt, width, height, maxWidth }: HtmlImageProps) {
  const [size, setSize] = useState(width && height ? { width, height } : null);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <Image
      source={{ uri }}
      accessible={Boolean(alt)}
      accessibilityLabel={alt}
      contentFit="contain"
      onLoad={({ source }) => setSize({ width: width ?? source.width, height: height ?? source.height })}
      onError={() => setHasFailed(true)}
      style={{
        maxWidth: '100%',
        width: Math.min(size?.width ?? maxWidth, maxWidth),
        aspectRatio: size ? size.width / size.height : 16 / 9,
      }}
    />
  );
}
