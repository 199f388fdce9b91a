import { useRef, type ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { useTicks } from '@/components/lists/useTicks';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import type { UnsentTote } from '@/store/totes/unsentTotes';

import { ToteRow } from './ToteRow';
import type { Direction, ToteWork } from './ToteWork';

interface Props<Entry extends UnsentTote> {
  work: ToteWork<Entry>;
  direction: Direction;
  entries: readonly Entry[];
  isRemoving: boolean;
  /** There is something to read first, which needs the room. */
  isHeld: boolean;
  onRemove: (codes: readonly string[]) => void;
  onConfirm: () => void;
  onStartScan: () => void;
  /** Stands above the rows, always in sight. */
  children: ReactNode;
}

/** The scanned codes, the latest at the end and in sight, and what can be done with them. */
export function ToteList<Entry extends UnsentTote>({
  work,
  direction,
  entries,
  isRemoving,
  isHeld,
  onRemove,
  onConfirm,
  onStartScan,
  children,
}: Props<Entry>) {
  const { codeOf, describe } = work;
  const list = useRef<FlatList<Entry>>(null);
  const ticks = useTicks(`${direction} ${isRemoving}`);
  const chosen = entries.map(codeOf).filter(ticks.has);

  if (entries.length === 0)
    return (
      <>
        {children}
        {isHeld ? null : (
          <>
            <EmptyView
              icon="barcode-scan"
              text="Không có mã QR"
              action={
                <Text color={Colors.warm_grey} style={styles.hint}>
                  Vui lòng nhấn nút bên dưới để bắt đầu quét mã QR
                </Text>
              }
            />
            <FootBar>
              <Button text="Bắt đầu quét Barcode" onPress={onStartScan} />
            </FootBar>
          </>
        )}
      </>
    );

  return (
    <>
      {children}
      <FlatList
        ref={list}
        testID="tote-list"
        style={styles.list}
        contentContainerStyle={styles.rows}
        // Drawn from its end, so that the latest code is there at once, however many lie above it.
        inverted
        data={[...entries].reverse()}
        keyExtractor={codeOf}
        renderItem={({ item }) => (
          <ToteRow
            {...describe(item, direction)}
            error={item.messageError}
            isRecorded={item.isRecorded}
            isChosen={isRemoving ? ticks.has(codeOf(item)) : undefined}
            onChoose={() => ticks.toggle(codeOf(item))}
          />
        )}
        onContentSizeChange={() => isRemoving || list.current?.scrollToOffset({ offset: 0 })}
        maxToRenderPerBatch={8}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
      />
      {isRemoving ? (
        <FootBar>
          <Button text="Xoá tất cả" outlined onPress={() => onRemove(entries.map(codeOf))} />
          <Button
            text={`Xoá (${chosen.length})`}
            disabled={chosen.length === 0}
            onPress={() => onRemove(chosen)}
          />
        </FootBar>
      ) : isHeld ? null : (
        <FootBar>
          <Button text="Xác nhận tất cả" color={Colors.green_3_193_63} onPress={onConfirm} />
        </FootBar>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Few rows stand at the top all the same.
  rows: { flexGrow: 1, justifyContent: 'flex-end' },
  hint: { textAlign: 'center' },
});
