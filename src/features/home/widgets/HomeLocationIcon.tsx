import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

/** The dot of a place. No screen uses it. */
export const HomeLocationIcon = () => (
  <View style={{ width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.pink }} />
);
