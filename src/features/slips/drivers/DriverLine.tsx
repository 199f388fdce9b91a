import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FallbackImage } from '@/components/media/FallbackImage';
import { ShippingIcon } from '@/components/media/ShippingIcon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { Driver } from './useDriverSearch';

interface Props {
  item: Driver;
  /** What can be done with the driver. */
  children: ReactNode;
}

/** A driver, by photo, name and plate. */
export const DriverLine = ({ item, children }: Props) => (
  <View style={styles.line}>
    <FallbackImage
      source={item.avatar ? { uri: item.avatar } : undefined}
      borderColor={Colors.blue}
      defaultView={<ShippingIcon sizeIcon={26} colorIcon={Colors.blue} style={styles.lorry} />}
    />
    <View style={styles.texts}>
      <Text face="medium" size={FontSizes.medium} color={Colors.dark}>
        {item.name}
      </Text>
      <Text color={Colors.warm_grey}>{item.license_plate_number}</Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  lorry: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: Colors.blue,
    backgroundColor: Colors.pale_grey,
  },
  texts: { flex: 1, gap: 2 },
});
