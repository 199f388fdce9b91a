import { Button } from '../buttons/Button';
import { EmptyView } from '../states/EmptyView';
import { useStoreChoice } from './useStoreChoice';

/** In place of what belongs to the employee's store, while nobody knows which that is. */
export function MissingStore({ text = 'Vui lòng cập nhật cửa hàng' }) {
  const { isSearching, updateStore, storeSheet } = useStoreChoice();
  return (
    <>
      <EmptyView
        icon="storefront-outline"
        text={text}
        action={<Button text="Cập nhật cửa hàng" disabled={isSearching} onPress={updateStore} />}
      />
      {storeSheet}
    </>
  );
}
