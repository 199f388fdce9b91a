import { StyleSheet } from 'react-native';

import { LoadingRing } from '@/components/media/LoadingRing';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Video } from '@/platform/Video';

export const FaqVideo = ({ url }: { url: string }) => (
  <Video
    url={url}
    style={styles.frame}
    loading={<LoadingRing size={32} />}
    failed={<Text color={Colors.white}>Không phát được video</Text>}
  />
);

const styles = StyleSheet.create({
  frame: { height: 250, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.black },
});
