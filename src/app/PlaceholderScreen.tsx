import { Text, View } from 'react-native';

export function PlaceholderScreen() {
  return (
    <View>
      <Text>Tính năng đang được xây dựng</Text>
    </View>
  );
}
