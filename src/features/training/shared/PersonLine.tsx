import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PersonPicture } from '@/components/media/PersonPicture';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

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
      <Text face="demiBold" size={FontSizes.medium} color={Colors.dark}>
        {person?.name}
      </Text>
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
