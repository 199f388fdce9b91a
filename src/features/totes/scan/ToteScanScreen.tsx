import { useState, type ReactNode } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { ResultNoticeDialog } from '@/components/dialogs/ResultNoticeDialog';
import { BarFrame } from '@/components/frame/BarFrame';
import { normalizeScannedCode } from '@/components/media/normalizeScannedCode';
import { ScanPanel } from '@/components/media/ScanPanel';
import { StoreBand } from '@/components/stores/StoreBand';
import { storePlace } from '@/components/stores/StoreListItem';
import { useRealStore } from '@/components/stores/useRealStore';
import { useStoreUpdate } from '@/components/stores/useStoreUpdate';
import { TabBar } from '@/components/tabs/TabBar';
import { showAlert } from '@/components/utils/alerts';
import { Colors } from '@/config/theme/Colors';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { vibrate } from '@/platform/vibrate';
import { useAppSelector } from '@/store/hooks';
import type { UnsentTote } from '@/store/totes/unsentTotes';
import type { StoreRecord } from '@/store/user/Employee';

import { NO_STORE } from '../shared/NO_STORE';
import { DirectionPrompt } from './DirectionPrompt';
import { ToteField } from './ToteField';
import { ToteList } from './ToteList';
import { ToteNotices } from './ToteNotices';
import type { Direction, ToteNotice, ToteWork } from './ToteWork';
import { useBrokenOrder } from './useBrokenOrder';
import { useToteList } from './useToteList';

interface Props<Entry extends UnsentTote> {
  work: ToteWork<Entry>;
  direction: Direction;
  onDirection: (direction: Direction) => void;
  /** Stands in the place of camera and field while no code can be taken. */
  obstacle?: ReactNode;
  /** A further button beside the store. */
  storeAction?: { text: string; onPress: () => void };
}

type Result = { message: string; isFailure?: boolean };

/** Collects the codes of totes, by camera, handset or hand, and sends them all at once. */
export function ToteScanScreen<Entry extends UnsentTote>({
  work,
  direction,
  onDirection,
  obstacle,
  storeAction,
}: Props<Entry>) {
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const [usesCamera, setUsesCamera] = useState(!isHandset);
  const [hasField, setHasField] = useState(isHandset);
  const [isAsking, setIsAsking] = useState(!isHandset);
  const [isRemoving, setIsRemoving] = useState(false);
  const [notice, setNotice] = useState<ToteNotice | null>(null);
  const broken = useBrokenOrder();
  const [result, setResult] = useState<Result | null>(null);
  const store = useRealStore();
  const { isSearching, locate } = useStoreUpdate();
  const list = useToteList(work, direction, isSearching);
  const { ask, tell } = useOverlay();
  const submit = useSubmit();

  const { entries } = list;
  const listTitle = `Danh sách đã quét ${entries.length > 0 ? `(${entries.length})` : ''}`.trim();

  function choose(next: Direction) {
    onDirection(next);
    setIsAsking(false);
    setNotice(null);
    broken.end();
  }

  /** An alert would swallow the handset's next codes, so whatever there is to say stands beside the field, and is felt. */
  function takeTyped(code: string) {
    if (broken.keep(code)) {
      vibrate();
      return true;
    }
    const { notice: next = null, obstacle: reason } = list.take(code, { isTyped: true });
    setNotice(next);
    if (reason) broken.begin(reason, code);
    if (next || reason) vibrate();
    return !reason;
  }

  async function takeRead(code: string, text: string) {
    const taken = list.take(code, { text });
    if (taken.notice) await showAlert(taken.notice.title, taken.notice.message);
    if (taken.obstacle) await showAlert(undefined, taken.obstacle);
  }

  function remove(codes: readonly string[]) {
    list.remove(codes);
    setIsRemoving(false);
    setNotice(null);
    setResult({ message: 'Xoá thành công' });
  }

  async function send(sent: readonly Entry[], to: StoreRecord) {
    if (list.isMoving())
      return tell({
        message: 'Cửa hàng vừa đổi hoặc đang được cập nhật. Vui lòng kiểm tra danh sách rồi xác nhận lại.',
        button: 'Đồng ý',
      });
    await submit({
      async send() {
        const refused = await work.send(sent, to, direction);
        list.settle(sent, refused);
        setNotice(null);
        return refused;
      },
      onSent: (refused) => {
        if (refused.length === 0) tell({ message: work.sent[direction], button: 'Đồng ý' });
        // No dialog says so, and what was scanned meanwhile isn't there.
        else vibrate();
      },
      failure: { fallback: 'Có lỗi xảy ra vui lòng thử lại', button: 'Đồng ý' },
    });
  }

  function confirm() {
    if (!store) return tell(NO_STORE);
    const missing = work.missing?.(entries, direction);
    if (missing) return void showAlert(undefined, missing);
    ask({ message: work.question(entries), yes: 'Ok', no: 'Hủy', onYes: () => void send(entries, store) });
  }

  return (
    <BarFrame
      title={work.titles[direction]}
      guide={work.guide}
      rightView={
        <>
          <IconButton
            materialIcon="swap-horizontal"
            label="Đổi chiều nhập, xuất"
            size={26}
            color={Colors.white}
            onPress={() => choose(direction === 'in' ? 'out' : 'in')}
          />
          <IconButton
            materialIcon={isRemoving ? 'close' : 'delete'}
            label={isRemoving ? 'Thôi xoá' : 'Chọn mã để xoá'}
            size={26}
            color={Colors.white}
            onPress={() => setIsRemoving(!isRemoving)}
          />
        </>
      }
    >
      <TabBar
        titles={isHandset ? [listTitle] : ['Quét Barcode', listTitle]}
        value={Number(!usesCamera) - Number(isHandset)}
        onChange={(tab) => setUsesCamera(!isHandset && tab === 0)}
      />
      <StoreBand
        materialIcon="map-marker"
        text={store ? storePlace(store) : 'Bạn chưa chọn cửa hàng'}
        isUpdating={isSearching}
        onUpdate={() => void locate()}
        other={storeAction}
      />
      {usesCamera ? (
        (obstacle ?? (
          <ScanPanel
            onCode={(code, { data = code }) => takeRead(code, normalizeScannedCode(data))}
            onBlankCode={() => setResult({ message: 'Lỗi quét Barcode', isFailure: true })}
            otherWay={{
              text: 'Nhập Mã',
              onPress: () => {
                setHasField(true);
                setUsesCamera(false);
              },
            }}
          />
        ))
      ) : (
        <ToteList
          work={work}
          direction={direction}
          entries={entries}
          isRemoving={isRemoving}
          isHeld={broken.order !== null}
          onRemove={remove}
          onConfirm={confirm}
          onStartScan={() => setUsesCamera(true)}
        >
          {obstacle ??
            (hasField ? (
              <ToteField
                onCode={takeTyped}
                isCovered={isAsking || result !== null}
                onSeen={broken.order ? broken.end : undefined}
              />
            ) : null)}
          <ToteNotices notice={notice} broken={broken.order} elsewhere={list.elsewhere} />
        </ToteList>
      )}
      {isAsking ? (
        <DirectionPrompt choices={work.choices} onChoose={choose} onClose={() => setIsAsking(false)} />
      ) : null}
      {result ? <ResultNoticeDialog {...result} onPressClose={() => setResult(null)} /> : null}
    </BarFrame>
  );
}
