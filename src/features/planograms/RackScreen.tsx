import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { SearchFieldButton } from '@/components/inputs/SearchFieldButton';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { useTicks } from '@/components/lists/useTicks';
import { MissingStore } from '@/components/stores/MissingStore';
import { useRealStore } from '@/components/stores/useRealStore';
import { GUIDE_POG } from '@/features/help/shared/guides/GUIDE_POG';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { checkRacks } from './checkRacks';
import { PogRackItem } from './PogRackItem';
import type { Rack, RackService } from './Rack';

interface Props<Key extends Rack['key']> {
  title: string;
  service: RackService<Key>;
  emptyText: string;
  /** Ask for no racks yet. */
  skip?: boolean;
}

/** The racks of a store with their drawings. Those that look like them are ticked and reported. */
export function RackScreen<Key extends Rack['key']>({ title, service, emptyText, skip }: Props<Key>) {
  const ownStore = useRealStore();
  const employeeId = useAppSelector(({ user }) => user.employee_id);
  const [chosen, setChosen] = useState<StoreRecord | null>(null);
  const store = chosen ?? ownStore;
  const racks = usePagedList<Rack, { store: number | undefined }>({
    variables: { store: store?.db_id },
    loadPage: async ({ page, limit }) => (store ? service.loadPage(store, { page, limit }) : []),
    keyOf: ({ key }) => key,
    skip: skip || !store,
  });
  const ticks = useTicks(racks.edition);
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { tell } = useOverlay();

  const chooseStore = () =>
    dispatch(
      actions.navStoreList({ type: 'pog', storeUserSelect: store ?? undefined, onSelected: setChosen }),
    );
  function check() {
    const hasTicks = ticks.keys.length > 0;
    const seen = racks.rows.filter(({ key }) => ticks.has(key));
    return submit({
      send: () =>
        store ? checkRacks(service, store, ticks.keys as readonly Key[], seen, employeeId) : undefined,
      notice: hasTicks ? 'Cập nhật thành công' : undefined,
      onSent: () => {
        if (!hasTicks) tell({ message: 'Bạn chưa đánh dấu kệ nào' });
        ticks.clear();
        racks.refresh();
      },
      // Nobody may be able to tell what was checked, or there is a new drawing.
      onFailed: racks.renew,
      failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
    });
  }

  return (
    <ScreenFrame title={[title, store?.code].filter(Boolean).join(' - ')} guide={GUIDE_POG}>
      <SearchFieldButton value="Chọn cửa hàng" onPress={chooseStore} />
      {store ? (
        <PagedList
          source={racks}
          emptyText={emptyText}
          renderItem={(rack) => (
            <PogRackItem
              item={rack}
              isTicked={ticks.has(rack.key)}
              onPressCheck={() => ticks.toggle(rack.key)}
            />
          )}
        />
      ) : (
        <MissingStore text="Bạn phải chọn cửa hàng" />
      )}
      <FootBar>
        <Button text="Check POG" disabled={!store} onPress={() => void check()} />
      </FootBar>
    </ScreenFrame>
  );
}
