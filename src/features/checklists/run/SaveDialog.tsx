import { StyleSheet, View } from 'react-native';

import { GradientIconButton } from '@/components/buttons/GradientIconButton';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { NoteField } from '@/components/inputs/NoteField';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import type { Marks } from '../CheckKind';
import type { useCheckRun } from './useCheckRun';

interface Props extends Pick<ReturnType<typeof useCheckRun>, 'run' | 'describe' | 'end' | 'showSaving'> {
  marks: Marks;
}

/** The last look at a check before it ends. It stays until the service has the result. */
export function SaveDialog({ marks, run, describe, end, showSaving }: Props) {
  const { title, countsOf, Summary, isSentByReturn } = marks.save;
  const close = () => showSaving(false);
  return (
    <DialogContainer onBack={close}>
      <DialogCard
        isBranded
        title={title}
        footer={
          <>
            <GradientIconButton icon="yes" label="Gửi kết quả" onPress={end} />
            <GradientIconButton icon="no" onPress={close} />
          </>
        }
      >
        <View style={styles.counts}>
          {countsOf(run.data).map(({ label, count }) => (
            <Text key={label}>
              {label}
              <Text face="demiBold" color={Colors.red2}>
                {count}
              </Text>
            </Text>
          ))}
        </View>
        <NoteField
          value={run.description}
          onChangeText={describe}
          inputProps={
            isSentByReturn && { submitBehavior: 'submit', returnKeyType: 'send', onSubmitEditing: end }
          }
        />
        {Summary ? <Summary criteria={run.data} /> : null}
      </DialogCard>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
