import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Colors } from '@/config/theme/Colors';

import { Icon } from '../icons/Icon';
import { ImageProgress } from '../media/ImageProgress';

interface Props {
  color?: string;
  /** A picture's address. */
  photo?: string | null;
}

/** Stands on a place of a map with its lower end, and shows what is there. */
export const MapPin = ({ color = Colors.primaryKeyColor, photo }: Props) => (
  <View style={styles.pin}>
    <Svg width={48} height={60} viewBox="0 0 24 30">
      <Path d="M12 0C5.4 0 0 5.4 0 12c0 8 12 18 12 18s12-10 12-18C24 5.4 18.6 0 12 0z" fill={color} />
      <Circle cx={12} cy={12} r={9} fill={Colors.white} />
    </Svg>
    <View style={styles.picture}>
      <ImageProgress
        circle
        source={{ uri: photo }}
        style={styles.photo}
        fallback={<Icon materialIcon="image-filter-hdr" size={22} color={color} />}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  pin: { width: 48, height: 60, alignItems: 'center' },
  picture: {
    position: 'absolute',
    top: 8,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  photo: { width: 32, height: 32 },
});
