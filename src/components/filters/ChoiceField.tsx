import { ScrollView, StyleSheet, View } from 'react-native';

import { IconButton } from '../buttons/IconButton';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { Touchable } from '../Touchable';

interface Props {
  /** What is chosen: a text, or one for each of several. */
  value: string | null | undefined | readonly string[];
  placeholder: string;
  /** Opens the choice. */
  onPress: () => void;
  /** Takes the choice back. */
  onClear?: () => void;
}

/** A choice that is made on a screen of its own. */
export function ChoiceField({ value, placeholder, onPress, onClear }: Props) {
  const texts = typeof value === 'string' ? [value] : (value ?? []);
  const isChosen = texts.some(Boolean);
  return (
    <View style={styles.field}>
      <Touchable
        label={isChosen ? `${placeholder}: ${texts.join(', ')}` : placeholder}
        onPress={onPress}
        style={styles.choice}
      >
        {!isChosen ? (
          <Text color={Colors.warm_grey} style={styles.text}>
            {placeholder}
          </Text>
        ) : Array.isArray(value) ? (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
            {texts.map((text) => (
              <Text key={text} face="medium" color={Colors.white} style={styles.pill}>
                {text}
              </Text>
            ))}
          </ScrollView>
        ) : (
          <Text color={Colors.dark} style={styles.text}>
            {texts}
          </Text>
        )}
        {isChosen && onClear ? null : (
          <Icon materialIcon="chevron-right" size={24} color={Colors.warm_grey} />
        )}
      </Touchable>
      {isChosen && onClear ? (
        <IconButton materialIcon="close" size={22} label={`Bỏ chọn ${texts.join(', ')}`} onPress={onClear} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  choice: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  text: { flex: 1 },
  pills: { gap: 6, alignItems: 'center' },
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: Colors.primaryKeyColor,
  },
});
