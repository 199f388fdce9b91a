import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { IconButton } from '../buttons/IconButton';
import type { IconChoice } from '../icons/Icon';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { FieldCardProps } from './FieldCard';
import { FieldCard } from './FieldCard';
import type { FieldTitleProps } from './FieldTitle';
import { FieldTitle, spokenTitle } from './FieldTitle';
import { useEditedField } from './useEditedField';

interface InputDropDownProps
  extends FieldTitleProps, Omit<FieldCardProps, 'children'>, Pick<IconChoice, 'materialIcon'> {
  /** A text, or one for each of several choices. */
  value?: string | null | readonly string[];
  /** Said in place of a value while there is none. */
  placeholder?: string;
  onPress?: () => void;
  /** Takes the choice back. */
  onClear?: () => void;
  disabled?: boolean;
  styleValue?: StyleProp<TextStyle>;
}

/** A titled value that is chosen elsewhere: a press opens the choice. */
export function InputDropDown({
  value,
  placeholder = 'Chọn',
  onPress,
  onClear,
  disabled = false,
  styleValue,
  materialIcon = 'chevron-down',
  error,
  containerStyle,
  ...title
}: InputDropDownProps) {
  const text = typeof value === 'string' ? value : value?.join(', ');
  useEditedField(text);
  const choices = typeof value === 'object' && value ? shorten(value) : [];
  const canClear = Boolean(text && onClear && !disabled);
  return (
    <View>
      <Touchable
        onPress={onPress}
        disabled={disabled}
        label={[spokenTitle(title), text || placeholder].filter(Boolean).join(': ')}
      >
        <FieldCard title={title.title} error={error} containerStyle={[styles.card, containerStyle]}>
          <View style={styles.field}>
            <FieldTitle {...title} />
            <View style={styles.value}>
              {choices.length > 0 ? (
                choices.map((choice) => (
                  <Text key={choice} face="medium" color={Colors.white} style={styles.choice}>
                    {choice}
                  </Text>
                ))
              ) : (
                <Text
                  face={text ? 'demiBold' : 'regular'}
                  size={FontSizes.medium}
                  color={text ? Colors.dark : Colors.gray_150_154_167}
                  style={styleValue}
                >
                  {text || placeholder}
                </Text>
              )}
            </View>
          </View>
          {disabled ? null : (
            <View style={canClear && styles.hidden}>
              <Icon materialIcon={materialIcon} size={30} color={Colors.gray_txt_search} />
            </View>
          )}
        </FieldCard>
      </Touchable>
      {canClear ? (
        <IconButton
          materialIcon="close"
          size={24}
          color={Colors.gray_txt_search}
          label={`Bỏ chọn ${text}`}
          onPress={onClear}
          style={styles.clear}
        />
      ) : null}
    </View>
  );
}

const SHOWN_CHOICES = 8;

/** Somebody may have chosen all stores of a province. */
const shorten = (choices: readonly string[]) =>
  choices.length > SHOWN_CHOICES
    ? [...choices.slice(0, SHOWN_CHOICES), `+${choices.length - SHOWN_CHOICES}`]
    : choices;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  value: {
    minHeight: 40,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingLeft: 5,
  },
  choice: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: Colors.primaryKeyColor,
  },
  hidden: { opacity: 0 },
  // Beside the card's own press, not inside it: screen readers reach only the outer of two buttons.
  clear: { position: 'absolute', top: 0, bottom: 10, right: 4 },
});
