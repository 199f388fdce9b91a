import { useState } from 'react';
import { View } from 'react-native';

import { os } from './os';
import type { VideoProps } from './Video.types';

/** The browser's own player, as the phone that it plays would show it. */
export function Video({ url, style, loading, failed }: VideoProps) {
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  return (
    <View style={style}>
      <video
        autoPlay
        playsInline
        src={url}
        controls={os === 'android' && status === 'ready'}
        style={{ position: 'absolute', width: '100%', height: '100%' }}
        onCanPlay={() => setStatus('ready')}
        onError={() => setStatus('failed')}
      />
      {status === 'loading' ? loading : null}
      {status === 'failed' ? failed : null}
    </View>
  );
}
