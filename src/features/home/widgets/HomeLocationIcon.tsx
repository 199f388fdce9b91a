import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

export const HomeLocationIcon = () => (
  <View style={{ width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.pink }} />
);
