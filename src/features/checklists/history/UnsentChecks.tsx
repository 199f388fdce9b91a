import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { useOnChange } from '@/components/utils/useOnChange';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { runActions } from '@/store/checklists/checkRuns';
import { draftsOf } from '@/store/checklists/drafts';
import { RECORDED_OTHERWISE } from '@/store/checklists/RECORDED_OTHERWISE';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { CheckKind } from '../CheckKind';
import { RecordedNote } from '../detail/RecordedNote';
import { finishedCheckOf } from '../run/finishedCheckOf';

/**
 * Finished checks that the service may not have: nobody knows, where its answer got lost. They can be sent from
 * anywhere, whatever store the phone is in.
 */
export function UnsentChecks({ kind }: { kind: CheckKind }) {
  const run = useAppSelector((state) => state[kind.slice]);
  const dispatch = useAppDispatch();
  const { isOnTop } = useRoute();
  const { ask, notice, tell } = useOverlay();
  const actions = runActions(kind.slice);

  useOnChange(run.error, (ended) => {
    // The running check tells of itself.
    if (!ended || !isOnTop) return;
    if (ended.hasError) tell({ message: ended.message });
    else notice('QAQC Thành công');
  });

  return draftsOf(run).map((draft) => {
    const check = draft.isFinished ? finishedCheckOf(kind, draft) : null;
    if (!check) return null;
    const missing = kind.marks.save.missingIn?.(draft.dataCache);
    const send = () =>
      missing ? tell({ message: missing, button: 'OK' }) : dispatch(actions.endRequest(check));
    const name = `Lượt kiểm tra ${draft.storeCode ? `cửa hàng ${draft.storeCode}` : 'đã xong'} ngày ${draft.checkDate}`;
    const counts = kind.marks.save.countsOf(draft.dataCache).map(({ label, count }) => `${label}${count}`);
    const drop = () =>
      ask({
        message: `${name} sẽ bị xoá khỏi máy này, với tất cả những gì chưa được gửi.`,
        yes: 'Xoá',
        no: 'Giữ lại',
        suggests: 'no',
        onYes: () => dispatch(actions.dropDraft({ store_id: check.store })),
      });
    return (
      <Card key={check.check_id} style={styles.card}>
        <Text color={Colors.dark}>
          {draft.isTaken
            ? `${name}: ${RECORDED_OTHERWISE}`
            : `${name} chưa được xác nhận là đã gửi. Bạn cứ gửi lại: kết quả sẽ không bị ghi nhận hai lần.`}
        </Text>
        <Text>{counts.join(' · ')}</Text>
        <RecordedNote note={draft.description} />
        <View style={styles.buttons}>
          <Button outlined text="Xoá" color={Colors.red2} style={styles.button} onPress={drop} />
          {draft.isTaken ? null : <Button text="Gửi kết quả" style={styles.button} onPress={send} />}
        </View>
      </Card>
    );
  });
}

const styles = StyleSheet.create({
  card: { marginHorizontal: pageInset, borderWidth: 1, borderColor: Colors.orange_FFC600 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
