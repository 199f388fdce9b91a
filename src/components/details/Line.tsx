import { View } from 'react-native';

import { Colors } from '../theme/Colors';

export const Line = () => <View style={{ height: 1, backgroundColor: Colors.gray_240_240_240 }} />;
