import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Switch } from '@/components/inputs/Switch';
import { TextField } from '@/components/inputs/TextField';
import { fixedList } from '@/components/lists/fixedList';
import { ChoiceSheet } from '@/components/sheets/ChoiceSheet';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { readSize, sizeText } from '@/features/sites/shared/readSize';

import type { Criterion } from './scoringQuery';
import { startCase } from './startCase';

const levels = { H: 'Hight', M: 'Medium', L: 'Low' } as const;
type Level = keyof typeof levels;
/** What stands in the place of a value. */
export const findingText = (value: string) => (isLevel(value) ? levels[value] : value);

const isLevel = (value?: string | null): value is Level => Boolean(value && value in levels);
const levelList = fixedList(Object.keys(levels) as Level[], (level) => level);

interface Props {
  criterion: Criterion;
  value: string;
  onChange: (value: string) => void;
}

/** Takes what was found of a criterion: yes or no, a level, or a number. */
export function ScoringValue({ criterion, value, onChange }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const name = startCase(criterion.field);

  if (value === 'true' || value === 'false')
    return <Switch label={name} value={value === 'true'} onValueChange={(isOn) => onChange(String(isOn))} />;

  if (isLevel(criterion.std) || isLevel(criterion.site)) {
    const text = isLevel(value) ? levels[value] : 'Select';
    return (
      <>
        <Touchable
          label={`${name}: ${text}`}
          onPress={() => setIsChoosing(true)}
          style={[styles.field, styles.level]}
        >
          <Text color={isLevel(value) ? Colors.dark : Colors.warm_grey}>{text}</Text>
          <Icon materialIcon="chevron-down" size={18} color={Colors.warm_grey} />
        </Touchable>
        {isChoosing ? (
          <ChoiceSheet<Level>
            title={name}
            source={levelList}
            labelOf={(level) => levels[level]}
            marked={isLevel(value) ? value : null}
            onPick={onChange}
            onClose={() => setIsChoosing(false)}
          />
        ) : null}
      </>
    );
  }

  return (
    <TextField
      accessibilityLabel={name}
      keyboardType="decimal-pad"
      value={value}
      onChangeText={onChange}
      // Once it is typed, it shows how it was read.
      onBlur={() => value !== criterion.site && onChange(sizeText(readSize(value)) || value)}
      style={[styles.field, styles.number]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    minHeight: 44,
    borderWidth: 1,
    borderColor: Colors.greyBorder,
    borderRadius: Corners.control,
  },
  level: {
    flexDirection: 'row',
    // On the smallest phone there is no room beside the longest one.
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 2,
    paddingVertical: 4,
  },
  number: {
    minWidth: 40,
    textAlign: 'center',
    color: Colors.dark,
    fontFamily: Fonts.medium,
    fontSize: FontSizes.medium,
  },
});
