import { StyleSheet, type TextInputProps } from 'react-native';

import { TextField } from '@/components/inputs/TextField';
import { Colors } from '@/config/theme/Colors';
import { textStyle } from '@/config/theme/textLook';
import { Corners } from '@/config/theme/Shapes';

/** What the inspector notes of one criterion. */
export const CriterionNote = ({ editable = true, ...input }: TextInputProps) => (
  <TextField
    placeholder="Ghi chú..."
    editable={editable}
    style={[textStyle, styles.note, !editable && styles.locked]}
    {...input}
  />
);

const styles = StyleSheet.create({
  note: {
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: Corners.control,
    backgroundColor: Colors.gray_245_247_249,
  },
  locked: { color: Colors.warm_grey },
});
