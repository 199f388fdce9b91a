import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Touchable } from '@/components/Touchable';

interface Props {
  /** What leads up to the link. All of it can be touched. */
  text?: string;
  link: string;
  onPress: () => void;
}

export const EntranceLink = ({ text, link, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.line}>
    <Text style={styles.text}>
      {text ? `${text} ` : null}
      <Text face="demiBold" color={Colors.primaryKeyColor}>
        {link}
      </Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  line: { minHeight: 44, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
