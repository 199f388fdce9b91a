import { useEvent } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet, View } from 'react-native';

import { os } from './os';
import type { VideoProps } from './Video.types';

/** Plays as soon as it can. On Android it has the system's controls, with the way to the full screen. */
export function Video({ url, style, loading, failed }: VideoProps) {
  const player = useVideoPlayer(url, (created) => created.play());
  // It begins to load before anybody can hear that it does.
  const { status } = useEvent(player, 'statusChange', { status: 'loading' as const });
  return (
    <View style={style}>
      <VideoView player={player} nativeControls={os === 'android'} style={StyleSheet.absoluteFill} />
      {status === 'loading' ? loading : null}
      {status === 'error' ? failed : null}
    </View>
  );
}
