import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';

interface Props extends Omit<ImageProps, 'source' | 'onError'> {
  /** A remote picture, then the app's own that stands in for it. */
  source: readonly [remote: { uri?: string | null } | null | undefined, local: number | { uri: string }];
}

/** The remote picture, or the local one when its address is missing or can't be loaded. No screen uses it. */
export function SourceListImage({ source: [remote, local], ...props }: Props) {
  const [failed, setFailed] = useState<string>();
  const uri = remote?.uri;
  const hasRemote = Boolean(uri) && uri !== failed;
  return (
    <Image {...props} source={hasRemote ? { uri: uri! } : local} onError={() => uri && setFailed(uri)} />
  );
}
