/*
 * Lets the user point out one colleague by typing an employee code. The parent owns the value, a
 * text together with the person it stands for, and an edit goes up through onChange with the
 * person set to null. While the text differs from the chosen person's name, a list under the input
 * asks the service for codes like it. A tap on a row sends that person up and puts the name in
 * place of the code, which closes the list; a single exact hit sends the person up but leaves the
 * code standing.
 */
import type { ComponentProps } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { CreateDayOffRequestUserQuery } from '@/__generated__/CreateDayOffRequestUserQuery.graphql';
import { IconButton } from '@/components/buttons/IconButton';
import { useIntoSight } from '@/components/frame/useIntoSight';
import { InputTitle } from '@/components/inputs/InputTitle';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { Spinner } from '@/components/states/Spinner';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useOnChange } from '@/components/utils/useOnChange';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import type { RowOf } from '@/store/kit/RowOf';

const query = graphql`
  query CreateDayOffRequestUserQuery($name_like: String, $employee_id_like: String) {
    appUser(name_like: $name_like, employee_id_like: $employee_id_like) {
      name
      db_id
      avatar
      position
      employee_id
    }
  }
`;

export type Person = RowOf<CreateDayOffRequestUserQuery, 'appUser'>;

/** What is typed into the field, and who is meant by it. */
interface PersonChoice {
  text: string;
  /**
   * Null until a row is tapped or a whole code matches, and null again after an edit.
   */
  person: Person | null;
}

export const noPerson: PersonChoice = { text: '', person: null };

interface Props extends Pick<ComponentProps<typeof InputTitle>, 'title' | 'isForce' | 'error'> {
  value: PersonChoice;
  onChange: (choice: PersonChoice) => void;
}

/** A colleague, found by employee code. */
export function PersonField({ value: { text, person }, onChange, ...field }: Props) {
  // Whoever was chosen before is no longer meant.
  const type = (typed: string) => onChange({ text: typed, person: null });

  // With the name as text, the test text !== person?.name below fails and the list goes away. A
  // person without a name leaves the text empty, which hides the list too, though the person stays
  // chosen.
  function choose(chosen: Person) {
    Keyboard.dismiss();
    onChange({ text: chosen.name ?? '', person: chosen });
  }

  return (
    <InputTitle
      {...field}
      value={text}
      onChangeText={type}
      inputProps={{ keyboardType: 'number-pad', placeholder: 'Nhập mã nhân viên' }}
      after={
        text ? (
          <IconButton materialIcon="close" label={`Xoá ${field.title}`} onPress={() => type('')} />
        ) : null
      }
    >
      {text && text !== person?.name ? (
        <FoundPeople code={text} onChoose={choose} onOnly={(only) => onChange({ text, person: only })} />
      ) : null}
    </InputTitle>
  );
}

interface FoundProps {
  code: string;
  onChoose: (person: Person) => void;
  /** Gets the one whose whole code was typed: nobody else can be meant. */
  onOnly: (person: Person) => void;
}

function FoundPeople({ code, onChoose, onOnly }: FoundProps) {
  const { data, isLoading, error, reload } = useGraphQuery<CreateDayOffRequestUserQuery>(query, {
    employee_id_like: code,
  });
  const people = data?.appUser ?? [];
  // The keyboard is still up.
  const { view, show } = useIntoSight();
  // One row alone isn't enough: 1000 may find just 10001 while the user is still typing. The
  // person counts as meant when the trimmed code equals employee_id, as " 10001 " does for 10001.
  const only = people.length === 1 && people[0]?.employee_id === code.trim() ? people[0] : null;
  // A null is passed over, since the edit that led to it has already cleared the person.
  useOnChange(only, (person) => person && onOnly(person));

  if (isLoading) return <Spinner style={styles.row} />;
  if (error) return <LoadFailedRow onRetry={reload} />;
  if (people.length === 0) return <Text color={Colors.warm_grey}>Không tìm thấy nhân viên</Text>;
  // With "handled", a tap on a row reaches the row while the keyboard is up, instead of being
  // spent on closing it.
  return (
    <View ref={view} onLayout={() => void show()}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.people}>
        {people.map((person) => (
          <Touchable key={person.db_id} onPress={() => onChoose(person)} style={styles.row}>
            <Text size={FontSizes.medium}>
              {person.employee_id} - {person.name}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The list grows to 138, which is three rows of 46; further rows are reached by scrolling.
 */
const styles = StyleSheet.create({
  people: { maxHeight: 138 },
  row: { minHeight: 46, paddingHorizontal: 5, justifyContent: 'center' },
});
