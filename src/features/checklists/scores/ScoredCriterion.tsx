/*
 * Draws one criterion of a running check that is marked with points. It holds no state: the
 * switch, the score and the note each dispatch a change under the criterion's db_id. The switch
 * and the note use the actions passed in, the score the app-wide ones.
 */
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { actions as scores } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { CriterionProps } from '../CheckKind';
import { CriterionCard } from '../run/CriterionCard';
import { CriterionNote } from '../run/CriterionNote';
import { ScoreField } from './ScoreField';

export function ScoredCriterion({ criterion, actions }: CriterionProps) {
  // Without a score, pointChange is 0, for which ScoreField draws an empty grey thumb.
  const { db_id, name, enable, note, point, pointChange = 0 } = criterion;
  const dispatch = useAppDispatch();
  // Score and note are left out while the criterion is off; its name stays, in grey.
  return (
    <CriterionCard
      name={name}
      isEnabled={enable}
      onEnable={(value) => dispatch(actions.enableQuestion({ db_id, value }))}
      head={
        <Text size={FontSizes.medium} color={enable ? Colors.dark : Colors.warm_grey}>
          {name}
        </Text>
      }
    >
      {enable ? (
        <>
          <ScoreField
            name={name}
            score={pointChange}
            maximum={point}
            onScore={(value) => dispatch(scores.auditNSOChangePoint({ db_id, value }))}
          />
          <CriterionNote
            placeholder="Ghi chú…"
            value={note}
            accessibilityLabel={`Ghi chú: ${name}`}
            onChangeText={(text) => dispatch(actions.onValueChange({ db_id, text }))}
          />
        </>
      ) : null}
    </CriterionCard>
  );
}
