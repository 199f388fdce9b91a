import { Button } from '@/components/buttons/Button';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { CountUpdateParams } from './CountUpdateScreen';

/** Opens a product to be counted once more. */
export function RecountButton(product: CountUpdateParams) {
  const dispatch = useAppDispatch();
  return (
    <Button
      text="Kiểm lại"
      color={Colors.orange}
      onPress={() => dispatch(actions.navCheckSumUpdateStore(product))}
    />
  );
}
