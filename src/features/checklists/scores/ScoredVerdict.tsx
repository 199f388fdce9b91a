/*
 * Shows a recorded score with its criterion's name and note. ScoreField gets no onScore here,
 * which disables its slider.
 */
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import type { Verdict } from '../CheckKind';
import { RecordedNote } from '../detail/RecordedNote';
import { ScoreField } from './ScoreField';

export function ScoredVerdict({ verdict }: { verdict: Verdict }) {
  const { check_point, description, storeQualityControlQuestion } = verdict;
  // Without a question the maximum is undefined, and ScoreField draws no number buttons.
  const name = storeQualityControlQuestion?.name ?? '';
  return (
    <Card>
      <Text color={Colors.dark}>{name}</Text>
      <ScoreField name={name} score={check_point ?? 0} maximum={storeQualityControlQuestion?.point} />
      <RecordedNote note={description} />
    </Card>
  );
}
