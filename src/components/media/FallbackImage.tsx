import { Image, type ImageProps } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';

interface Props {
  source?: ImageProps['source'];
  /** Drawn instead when there is no picture, or once one could not be loaded. */
  defaultView?: ReactNode;
  resizeMode?: ImageProps['contentFit'];
  style?: ImageProps['style'];
  styleContainer?: StyleProp<ViewStyle>;
  borderColor?: string;
}

export function FallbackImage({
  source,
  defaultView = null,
  resizeMode = 'cover',
  style,
  styleContainer,
  borderColor = Colors.primaryKeyColor,
}: Props) {
  const address = JSON.stringify(source);
  const [failed, setFailed] = useState<string>();
  if (!source || failed === address) return defaultView;
  return (
    <View style={[styles.frame, { borderColor }, styleContainer]}>
      <Image
        source={source}
        contentFit={resizeMode}
        accessibilityLabel=""
        style={[styles.picture, style]}
        onError={() => setFailed(address)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: 44, height: 44, padding: 1, borderRadius: 22, borderWidth: 1, overflow: 'hidden' },
  picture: { flex: 1, borderRadius: 22 },
});
