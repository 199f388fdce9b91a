import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

export const Line = () => <View style={{ height: 1, backgroundColor: Colors.gray_240_240_240 }} />;
