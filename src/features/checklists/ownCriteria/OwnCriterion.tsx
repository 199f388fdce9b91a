import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/inputs/CheckBox';
import { TextField } from '@/components/inputs/TextField';
import { Colors } from '@/config/theme/Colors';
import { textStyle } from '@/config/theme/textLook';
import { FontSizes } from '@/config/theme/Fonts';
import { actions as ownCriteria } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { CriterionProps } from '../CheckKind';
import { CriterionCard } from '../run/CriterionCard';
import { CriterionNote } from '../run/CriterionNote';

/** A criterion that the inspector words. It counts once it has a text. */
export function OwnCriterion({ criterion, actions }: CriterionProps) {
  const { db_id, name, enable, check, note } = criterion;
  const spoken = name || `Tiêu chí bổ sung ${-db_id}`;
  const dispatch = useAppDispatch();
  return (
    <CriterionCard
      name={spoken}
      isEnabled={enable}
      onEnable={(value) => dispatch(actions.enableQuestion({ db_id, value }))}
      head={
        <View style={styles.head}>
          <CheckBox
            label={spoken}
            value={check}
            visible={enable}
            onValueChange={() => dispatch(actions.checkQuestion({ db_id, value: !check }))}
          />
          <TextField
            value={name}
            placeholder="Nhập nội dung đánh giá"
            accessibilityLabel={`Nội dung đánh giá ${-db_id}`}
            onChangeText={(text) =>
              dispatch(ownCriteria.nsoQaqcOnValueChangeItemCustom({ db_id, name: text }))
            }
            style={[textStyle, styles.words, { color: enable ? Colors.dark : Colors.warm_grey }]}
          />
        </View>
      }
    >
      <CriterionNote
        value={note}
        editable={name !== ''}
        accessibilityLabel={`Ghi chú: ${spoken}`}
        onChangeText={(text) => dispatch(actions.onValueChange({ db_id, text }))}
      />
    </CriterionCard>
  );
}

const styles = StyleSheet.create({
  // The box stands below those of the other criteria, which have no room of their own around them.
  head: { flexDirection: 'row', alignItems: 'center', marginLeft: -10 },
  words: { flex: 1, minHeight: 44, fontSize: FontSizes.medium },
});
