import dayjs from 'dayjs';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { useTicks } from '@/components/lists/useTicks';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useOnChange } from '@/components/utils/useOnChange';
import { isClosedLine } from '@/config/checkListStatus';
import { useCallQuery } from '@/data/useCallQuery';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { findLines, receiveLines, reportMissing, type CheckListLine } from './checkListLines';
import { ItemPosm } from './ItemPosm';
import type { CheckList } from './PosmListScreen';

export interface CheckListParams {
  item: Pick<CheckList, 'db_id' | 'name' | 'type'> & Partial<Pick<CheckList, 'status_id'>>;
  /** Called when lines were received, by whomever, or may have been. */
  onRefresh?: () => void;
}

/** The lines of one list: those that are ticked have come, or are reported missing. */
export function PosmDetailScreen() {
  const { params, goBack } = useRoute<'POSM_DETAIL_SCREEN'>();
  const { db_id, name, type, status_id } = params.item;
  const store = useOpenedStore();
  const query = useCallQuery(findLines, { check_list_id: db_id });
  const lines = query.data ?? [];
  const ticks = useTicks(db_id);
  const ticked = ticks.keys.flatMap((key) =>
    lines.filter((line) => line.db_id === key && !isClosedLine(line)),
  );
  // A colleague may have received the last of them since the lists were loaded.
  useOnChange(query.data !== undefined, () => {
    if (status_id != null && !isClosedLine({ status_id }) && lines.every(isClosedLine)) params.onRefresh?.();
  });
  const { ask, tell } = useOverlay();
  const submit = useSubmit();

  function reload() {
    ticks.clear();
    query.reload();
  }

  function show(now?: readonly CheckListLine[]) {
    params.onRefresh?.();
    query.show(now);
  }

  const receive = () =>
    void submit({
      send: () => receiveLines(db_id, ticked, dayjs().format('YYYY/MM/DD'), { tell: show }),
      notice: 'Bạn đã  nhận posm thành công',
      onSent: ticks.clear,
      onFailed: query.reload,
    });

  function report() {
    if (!store) return tell({ message: 'Item and store is null!' });
    const list = { checklist_id: db_id, checklist_name: name ?? '', store_name: store.name ?? '', type };
    void submit({
      send: () => reportMissing(list, ticked),
      notice: 'Bạn đã  gửi mail thành công',
      onSent: goBack,
      onFailed: query.reload,
    });
  }

  const count = ticked.length > 0 ? ` (${ticked.length})` : '';
  return (
    <BarFrame title={name ?? ''}>
      <PagedList
        source={{ ...listOfQuery(query, query.data), refresh: reload }}
        renderItem={(line) => (
          <ItemPosm
            line={line}
            isPromotion={type === 'Promotion'}
            isTicked={ticks.has(line.db_id)}
            onTick={() => ticks.toggle(line.db_id)}
          />
        )}
      />
      <FootBar>
        <Button
          outlined
          text={`Chưa nhận${count}`}
          disabled={!count}
          onPress={() =>
            ask({
              message: 'Bạn có chắn chắn muốn gửi mail danh sách này!!!',
              yes: 'OK',
              no: 'Đóng',
              onYes: report,
            })
          }
        />
        <Button
          text={`Đã nhận${count}`}
          disabled={!count}
          onPress={() =>
            ask({ message: 'Bạn có chắc chắn muốn xác nhận !', yes: 'OK', no: 'Đóng', onYes: receive })
          }
        />
      </FootBar>
    </BarFrame>
  );
}
