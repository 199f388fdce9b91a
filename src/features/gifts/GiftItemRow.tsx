import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { MyIcon } from '@/components/icons/MyIcon';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  gift: { name: string; stamp: number; image?: string | null };
  isTicked?: boolean;
  /** Without it the gift is only shown. */
  onPress?: () => void;
}

/** A gift and its price in stamps. */
export function GiftItemRow({ gift, isTicked = false, onPress }: Props) {
  const content = (
    <>
      <ImageProgress
        source={{ uri: gift.image }}
        resizeMode="contain"
        style={styles.picture}
        fallback={
          <View style={[styles.picture, styles.noPicture]}>
            <Icon materialIcon="gift-outline" size={32} color={Colors.warm_grey} />
          </View>
        }
      />
      <View style={styles.texts}>
        <Text
          face="medium"
          size={FontSizes.medium}
          color={Colors.dark}
          numberOfLines={onPress ? 2 : undefined}
        >
          {gift.name}
        </Text>
        <Text face="demiBold">{gift.stamp} tem</Text>
      </View>
      {onPress ? (
        <MyIcon
          name={isTicked ? 'checkbox-checked' : 'checkbox-unchecked'}
          color={isTicked ? Colors.primaryKeyColor : Colors.gray}
        />
      ) : null}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: isTicked }}
      style={styles.row}
      onPress={onPress}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  picture: { width: 80, height: 80 },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.greyBorder },
  texts: { flex: 1, gap: 4 },
});
