import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { graphql } from 'relay-runtime';

import type { CreateDayOffRequestUserQuery } from '@/__generated__/CreateDayOffRequestUserQuery.graphql';
import { IconButton } from '@/components/buttons/IconButton';
import { InputTitle } from '@/components/inputs/InputTitle';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Spinner } from '@/components/states/Spinner';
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

interface Props {
  title: string;
  isForce?: boolean;
  value: Person | null;
  onChange: (person: Person | null) => void;
}

/** A colleague, found by employee code. */
export function PersonField({ value, onChange, ...title }: Props) {
  const [text, setText] = useState('');
  const isSearching = text !== '' && !value;

  function type(typed: string) {
    setText(typed);
    // Whoever was chosen before is no longer meant.
    onChange(null);
  }
  function choose(person: Person) {
    Keyboard.dismiss();
    setText(person.name ?? '');
    onChange(person);
  }

  return (
    <InputTitle
      {...title}
      value={text}
      onChangeText={type}
      inputProps={{ keyboardType: 'number-pad', placeholder: 'Nhập mã nhân viên' }}
      after={
        text ? (
          <IconButton materialIcon="close" label={`Xoá ${title.title}`} onPress={() => type('')} />
        ) : null
      }
    >
      {isSearching ? <FoundPeople code={text} onChoose={choose} /> : null}
    </InputTitle>
  );
}

function FoundPeople({ code, onChoose }: { code: string; onChoose: (person: Person) => void }) {
  const { data, isLoading, error, reload } = useGraphQuery<CreateDayOffRequestUserQuery>(query, {
    employee_id_like: code,
  });
  if (isLoading) return <Spinner style={styles.row} />;
  if (error) return <LoadFailedRow onRetry={reload} />;
  const people = data?.appUser ?? [];
  if (people.length === 0) return <Text color={Colors.warm_grey}>Không tìm thấy nhân viên</Text>;
  return (
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.people}>
      {people.map((person) => (
        <Touchable key={person.db_id} onPress={() => onChoose(person)} style={styles.row}>
          <Text size={FontSizes.medium}>
            {person.employee_id} - {person.name}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  people: { maxHeight: 138 },
  row: { minHeight: 46, paddingHorizontal: 5, justifyContent: 'center' },
});
