import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { SheetLayer } from '@/components/sheets/SheetLayer';
import { Spinner } from '@/components/states/Spinner';
import { Colors } from '@/config/theme/Colors';

import type { QuizProgram, QuizRecord, QuizResult } from './Quiz';
import { StoreQuestionPage, type QuizProgress } from './StoreQuestionPage';
import { StoreQuestionResultPage } from './StoreQuestionResultPage';

interface Props {
  visible: boolean;
  storeQuestions: readonly QuizProgram[];
  /** How the service judged the answers; the result page shows it. */
  awswerStoreQuestion: readonly QuizResult[] | null;
  showLoading: boolean;
  onPressComplete: (record: QuizRecord) => void;
  onPressClose: () => void;
}

/** The quiz of the question service. It keeps its place and its answers while it is hidden. */
export function ModalStoreQuestion({
  visible,
  storeQuestions,
  awswerStoreQuestion,
  showLoading,
  onPressComplete,
  onPressClose,
}: Props) {
  const [progress, setProgress] = useState<QuizProgress>({ program: 0, question: 0, record: [] });
  return (
    // A touch beside it or the back button would close it by accident.
    <SheetLayer visible={visible} onClose={() => {}} style={styles.panel}>
      <IconButton materialIcon="close" size={26} style={styles.close} onPress={onPressClose} />
      {awswerStoreQuestion ? (
        <StoreQuestionResultPage
          storeQuestions={storeQuestions}
          awswerStoreQuestion={awswerStoreQuestion}
          record={progress.record}
          onPressCloseWhenComplete={onPressClose}
        />
      ) : (
        <StoreQuestionPage
          progress={progress}
          onChange={setProgress}
          storeQuestions={storeQuestions}
          onPressComplete={() => onPressComplete(progress.record)}
        />
      )}
      {showLoading ? (
        <View style={styles.busy}>
          <Spinner size="large" accessibilityLabel="Đang gửi" />
        </View>
      ) : null}
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: 550,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.gray_245_247_249,
  },
  close: { alignSelf: 'flex-end' },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
