import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Icon, type IconChoice } from '../icons/Icon';
import { Spinner } from '../states/Spinner';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface Props extends Pick<IconChoice, 'materialIcon'> {
  text: string;
  isUpdating: boolean;
  onUpdate: () => void;
  /** Something else that can be done here. */
  other?: { text: string; onPress: () => void };
}

/** The store that the employee works in, below a bar, and the button that looks for it anew. */
export const StoreBand = ({ text, materialIcon, isUpdating, onUpdate, other }: Props) => (
  <View style={styles.band}>
    <Icon materialIcon={materialIcon} size={20} color={Colors.white} />
    <Text face="medium" color={Colors.whiteColor} numberOfLines={2} style={styles.store}>
      {text}
    </Text>
    <Touchable label="Cập nhật cửa hàng" disabled={isUpdating} onPress={onUpdate} style={styles.area}>
      <View style={styles.update}>
        {isUpdating ? (
          <Spinner size="small" />
        ) : (
          <Text face="demiBold" size={FontSizes.micro} color={Colors.primaryKeyColor}>
            CẬP NHẬT
          </Text>
        )}
      </View>
    </Touchable>
    {other ? (
      <Touchable label={other.text} onPress={other.onPress} style={[styles.area, styles.other]}>
        <View style={styles.update}>
          <Text face="demiBold" size={FontSizes.micro} color={Colors.primaryKeyColor}>
            {other.text}
          </Text>
        </View>
      </Touchable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  band: {
    minHeight: 44,
    paddingLeft: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: Colors.primaryKeyColor,
  },
  store: { flex: 1, paddingVertical: 4 },
  area: { minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
  other: { paddingLeft: 0 },
  update: {
    minWidth: 75,
    minHeight: 31,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
});
