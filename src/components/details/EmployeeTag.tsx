import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { useAppSelector } from '@/store/hooks';

import { Text } from '../Text';

/** Who is signed in, at the upper left edge of a card. */
export function EmployeeTag() {
  const employeeId = useAppSelector((state) => state.user.employee_id);
  return (
    <Text face="medium" color={Colors.white} maxFontSizeMultiplier={1.3} style={styles.tag}>
      ID : {employeeId}
    </Text>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 12,
    left: -1,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: Colors.blue,
  },
});
