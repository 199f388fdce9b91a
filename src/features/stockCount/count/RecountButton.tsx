import { Button } from '@/components/buttons/Button';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { CountLine } from '@/store/stockCount/CountLine';

import type { CountPlace } from './useCountPlace';

interface Props {
  /** The product as the employee has it before them. */
  line: CountLine;
  place: CountPlace;
}

/** Opens a product to be counted once more. */
export function RecountButton({ line, place }: Props) {
  const dispatch = useAppDispatch();
  return (
    <Button
      text="Kiểm lại"
      color={Colors.orange}
      onPress={() => dispatch(actions.navCheckSumUpdateStore({ id: line.db_id, place, seen: line }))}
    />
  );
}
