/*
 * Draws one step of a guide as a card: the name of the step, then a block for each of its
 * pictures. Within a block the text above comes first, then the picture, then the text below if
 * there is one. Blocks are keyed by position, which holds as long as a step's pictures are not
 * reordered while shown.
 */
import { StyleSheet, View } from 'react-native';

import type { GuideStep } from '@/components/frame/GuideData';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

/** One step with its pictures. What a missing picture would show is left to the words. */
export const GuideStepItem = ({ data: { name, images } }: { data: GuideStep }) => (
  <View style={styles.card}>
    <Text face="demiBold" size={FontSizes.h18}>
      {name}
    </Text>
    {images.map(({ topContent, url, bottomContent }, index) => (
      <View key={index} style={styles.block}>
        <Text face="medium" style={styles.text}>
          {topContent}
        </Text>
        <ImageProgress source={{ uri: url }} fallback={null} resizeMode="fill" style={styles.picture} />
        {bottomContent ? (
          <Text face="medium" style={styles.text}>
            {bottomContent}
          </Text>
        ) : null}
      </View>
    ))}
  </View>
);

/**
 * Width and height are both fixed because React Native does not take the size of a network image
 * from the image itself.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 15,
    padding: 10,
    gap: 10,
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: Colors.iceBlue,
  },
  block: { alignItems: 'center', marginBottom: 10 },
  text: { textAlign: 'center' },
  picture: { width: 200, height: 300, marginVertical: 10, borderRadius: 6 },
});
