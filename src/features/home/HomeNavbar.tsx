import { StoreBand } from '@/components/stores/StoreBand';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { HomeBar } from './HomeBar';
import { storeLine } from './store/storeLine';

interface Props {
  /** Why the phone's position is not known; stands in place of the store. */
  error: string | null;
  isUpdating: boolean;
  onPressUpdateStore: () => void;
}

export function HomeNavbar({ error, isUpdating, onPressUpdateStore }: Props) {
  const store = useAppSelector((state) => state.user.store);
  const dispatch = useAppDispatch();
  return (
    <>
      <HomeBar
        onPressNotify={() => dispatch(actions.navChangeScreen({ screenName: 'NOTIFICATION_NEW_SCREEN' }))}
      />
      <StoreBand text={error ?? storeLine(store)} isUpdating={isUpdating} onUpdate={onPressUpdateStore} />
    </>
  );
}
