import { Button } from '../buttons/Button';
import { EmptyView } from '../states/EmptyView';
import { Spinner } from '../states/Spinner';
import { useStoreChoice } from './useStoreChoice';

/** In place of what belongs to the employee's store, while nobody knows which that is. */
export function MissingStore({ text = 'Vui lòng cập nhật cửa hàng' }) {
  const { isSearching, updateStore, storeSheet } = useStoreChoice();
  return (
    <>
      <EmptyView
        icon="storefront-outline"
        text={text}
        action={
          isSearching ? (
            <Spinner size="large" accessibilityLabel="Đang tìm cửa hàng" />
          ) : (
            <Button text="Cập nhật cửa hàng" onPress={updateStore} />
          )
        }
      />
      {storeSheet}
    </>
  );
}
