/*
 * Gives one block for each criterion, with a line for its score and one for its note. Both lines
 * are drawn by the same small component, which gets the value and the text to show in its place
 * when it is empty.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import type { RunQuestion } from '@/store/checklists/QaqcRunState';

/** All scores and notes once more, with what is missing in red. */
export const ScoreSummary = ({ criteria }: { criteria: readonly RunQuestion[] }) => (
  <>
    <Text face="demiBold">Danh sách đánh giá</Text>
    {criteria.map(({ db_id, name, enable, pointChange, note }) => (
      <View key={db_id} style={styles.criterion}>
        <Text color={Colors.dark}>{name}</Text>
        <Line label="Số điểm" value={enable ? pointChange : 'Không áp dụng'} missing="Chưa chấm điểm" />
        <Line label="Ghi chú" value={note} missing="Chưa nhập ghi chú" />
      </View>
    ))}
  </>
);

/**
 * A falsy value counts as missing, so a score of 0 reads 'Chưa chấm điểm' just like an undefined
 * one. A criterion that is off passes a text in place of its score and so isn't red there.
 */
const Line = ({ label, value, missing }: { label: string; value?: string | number; missing: string }) => (
  <View style={styles.line}>
    <Text color={value ? Colors.dark : Colors.red2}>{label}</Text>
    <Text face="demiBold" color={value ? Colors.dark : Colors.red2} style={styles.value}>
      {value || missing}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  criterion: { gap: 4, paddingTop: 8, borderTopWidth: 1, borderTopColor: Colors.greyBorder },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1, textAlign: 'right' },
});
