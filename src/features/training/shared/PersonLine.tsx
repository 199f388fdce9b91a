import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PersonPicture } from '@/components/media/PersonPicture';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';

export interface Person {
  readonly avatar?: string | null;
  readonly name?: string | null;
  readonly position?: string | null;
  readonly employee_id?: string | null;
}

interface Props {
  person: Person | null | undefined;
  /** Stands at the end of the line. */
  children?: ReactNode;
}

/** An employee by picture, name, position and ID. */
export const PersonLine = ({ person, children }: Props) => (
  <View style={styles.line}>
    <PersonPicture avatar={person?.avatar} size={50} />
    <View style={styles.texts}>
      <Title>{person?.name}</Title>
      {person ? (
        <Text color={Colors.warm_grey}>
          {person.position} - ID: {person.employee_id}
        </Text>
      ) : null}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
