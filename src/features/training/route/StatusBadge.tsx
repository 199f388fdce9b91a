import { Icon } from '@/components/icons/Icon';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { Colors } from '@/config/theme/Colors';
import { learningStatusOf } from '@/config/trainingStatus';

/** How far the employee is with a subject, as a glyph on its colour. */
export function StatusBadge({ status }: { status: number | null | undefined }) {
  const { icon, color } = learningStatusOf(status);
  return (
    <ColorCircleView size={28} color={color}>
      <Icon materialIcon={icon} size={18} color={Colors.white} />
    </ColorCircleView>
  );
}
