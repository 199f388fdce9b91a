/*
 * Draws one criterion that is ticked when it is met, with its note below. The switch, the tick and
 * the note dispatch their changes under the criterion's db_id.
 */
import { CheckBox } from '@/components/inputs/CheckBox';
import { useAppDispatch } from '@/store/hooks';

import type { CriterionProps } from '../CheckKind';
import { CriterionCard } from '../run/CriterionCard';
import { CriterionNote } from '../run/CriterionNote';

export function TickedCriterion({ criterion, actions }: CriterionProps) {
  const { db_id, name, enable, check, note } = criterion;
  const dispatch = useAppDispatch();
  // The tick is sent as the opposite of check, so an undefined one becomes true. The note stays in
  // the card while the criterion is off, with editable false.
  return (
    <CriterionCard
      name={name}
      isEnabled={enable}
      onEnable={(value) => dispatch(actions.enableQuestion({ db_id, value }))}
      head={
        <CheckBox
          showsLabel
          label={name}
          value={check}
          visible={enable}
          onValueChange={() => dispatch(actions.checkQuestion({ db_id, value: !check }))}
        />
      }
    >
      <CriterionNote
        value={note}
        editable={enable}
        accessibilityLabel={`Ghi chú: ${name}`}
        onChangeText={(text) => dispatch(actions.onValueChange({ db_id, text }))}
      />
    </CriterionCard>
  );
}
