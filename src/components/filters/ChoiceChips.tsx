import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { useEditedField } from '../inputs/useEditedField';
import { idOf, type RowKey } from '../lists/ListSource';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface OneOf<Option> {
  value: Option | null | undefined;
  values?: undefined;
  allText: null;
  onChange: (value: Option) => void;
}
interface OneOrAll<Option> {
  /** None stands for all. */
  value: Option | null | undefined;
  values?: undefined;
  allText?: string;
  onChange: (value: Option | null) => void;
}
interface Several<Option> {
  values: readonly Option[];
  allText?: string | null;
  onChange: (values: readonly Option[]) => void;
}

type Props<Option> = (OneOf<Option> | OneOrAll<Option> | Several<Option>) & {
  options: readonly Option[];
  labelOf: (option: Option) => string;
  keyOf?: (option: Option) => RowKey;
  /** One scrolling line above a list, instead of a field of a filter. */
  isLine?: boolean;
};

/** Options to choose one or several of, matched by id. */
export function ChoiceChips<Option>({
  options,
  labelOf,
  keyOf = idOf as (option: Option) => RowKey,
  isLine = false,
  ...choice
}: Props<Option>) {
  const { allText = 'Tất cả' } = choice;
  const isSeveral = choice.values !== undefined;
  const chosen = isSeveral ? choice.values : choice.value == null ? [] : [choice.value];
  useEditedField(chosen.map(keyOf).join());
  const isChosen = (option: Option) => chosen.some((other) => keyOf(other) === keyOf(option));

  function press(option: Option) {
    if (!isSeveral) choice.onChange(option);
    else if (isChosen(option)) choice.onChange(chosen.filter((other) => keyOf(other) !== keyOf(option)));
    else choice.onChange([...chosen, option]);
  }

  function chooseAll() {
    if (choice.values) choice.onChange([]);
    else if (choice.allText !== null) choice.onChange(null);
  }

  const look = isLine ? tab : pill;
  const chip = (text: string, isOn: boolean, onPress: () => void, key: RowKey) => (
    <Touchable
      key={key}
      accessibilityRole={isSeveral ? 'checkbox' : 'radio'}
      accessibilityState={{ checked: isOn }}
      onPress={onPress}
      style={[styles.chip, look.box, isOn && look.on]}
    >
      <Text face="medium" color={isOn ? Colors.white : look.color}>
        {text || 'Chưa có tên'}
      </Text>
    </Touchable>
  );

  const chips = (
    <>
      {allText === null ? null : chip(allText, chosen.length === 0, chooseAll, 'all')}
      {options.map((option) => chip(labelOf(option), isChosen(option), () => press(option), keyOf(option)))}
    </>
  );

  return isLine ? (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.line}
      contentContainerStyle={styles.tabs}
    >
      {chips}
    </ScrollView>
  ) : (
    <View style={styles.chips}>{chips}</View>
  );
}

const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
  },
  // As far from what follows as any other field.
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginBottom: 10 },
  line: { flexGrow: 0 },
  tabs: { gap: 8, paddingHorizontal: pageInset, paddingVertical: 6 },
});

const pill = {
  box: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.greyBorder },
  on: { backgroundColor: Colors.charcoal_grey, borderColor: Colors.charcoal_grey },
  color: Colors.charcoal_grey,
};
const tab = {
  box: { backgroundColor: Colors.greyBorder },
  on: { backgroundColor: Colors.primaryKeyColor },
  color: Colors.primaryKeyColor,
};
