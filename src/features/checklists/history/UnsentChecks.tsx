import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { useOnChange } from '@/components/utils/useOnChange';
import { Colors } from '@/config/theme/Colors';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { runActions } from '@/store/checklists/checkRuns';
import { draftsOf } from '@/store/checklists/drafts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { CheckKind } from '../CheckKind';
import { finishedCheckOf } from '../run/finishedCheckOf';

/** Finished checks that the service doesn't have yet. They can be sent from anywhere, whatever store the phone is in. */
export function UnsentChecks({ kind }: { kind: CheckKind }) {
  const run = useAppSelector((state) => state[kind.slice]);
  const dispatch = useAppDispatch();
  const { isOnTop } = useRoute();
  const { notice, tell } = useOverlay();

  useOnChange(run.error, (ended) => {
    // The running check tells of itself.
    if (!ended || !isOnTop) return;
    if (ended.hasError) tell({ message: ended.message });
    else notice('QAQC Thành công');
  });

  return draftsOf(run).map((draft) => {
    const check = draft.isFinished ? finishedCheckOf(kind, draft) : null;
    if (!check) return null;
    return (
      <Card key={check.check_id} style={styles.card}>
        <Text color={Colors.dark}>
          {`Lượt kiểm tra ${draft.storeCode ? `cửa hàng ${draft.storeCode}` : 'đã xong'} ngày ${draft.checkDate} chưa được gửi.`}
        </Text>
        <Button text="Gửi kết quả" onPress={() => dispatch(runActions(kind.slice).endRequest(check))} />
      </Card>
    );
  });
}

const styles = StyleSheet.create({ card: { borderWidth: 1, borderColor: Colors.orange_FFC600 } });
