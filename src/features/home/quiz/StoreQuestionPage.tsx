import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { AnswerRow } from './AnswerRow';
import { chosenAnswers, isSame, toggleAnswer } from './chosenAnswers';
import { QuizButton } from './QuizButton';
import type { QuizProgram, QuizRecord } from './Quiz';

/** How far the employee has come: the positions of the programme and of its question, and what was chosen. */
export interface QuizProgress {
  program: number;
  question: number;
  record: QuizRecord;
}

interface Props {
  storeQuestions: readonly QuizProgram[];
  progress: QuizProgress;
  onChange: (progress: QuizProgress) => void;
  onPressComplete: () => void;
}

/** One question after the other, through all programmes, with no way back. */
export function StoreQuestionPage({ storeQuestions, progress, onChange, onPressComplete }: Props) {
  const { record } = progress;
  const program = storeQuestions[progress.program];
  if (!program) return null;
  const question = program.questions[progress.question];
  const chosen = question ? chosenAnswers(record, program, question) : [];
  const isLastQuestion = progress.question >= program.questions.length - 1;
  const isLastProgram = progress.program === storeQuestions.length - 1;

  function goOn() {
    if (!isLastQuestion) onChange({ ...progress, question: progress.question + 1 });
    else if (!isLastProgram) onChange({ record, program: progress.program + 1, question: 0 });
    else onPressComplete();
  }

  const label =
    !isLastQuestion || !question ? 'Tiếp tục' : isLastProgram ? 'Hoàn thành' : 'Tiếp tục chương trình';

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" face="demiBold" size={FontSizes.h18} color={Colors.dark_29_29_39}>
          Chương trình {program.name}
        </Text>
        {program.type ? (
          <Text face="demiBold" color={Colors.blue_50_104_173} style={styles.centre}>
            Câu hỏi {program.type.toLocaleUpperCase('vi')}
          </Text>
        ) : null}
        <Text color={Colors.gray_150_154_167}>
          ({progress.question + 1}/{program.questions.length})
        </Text>
        {question ? (
          <Text face="medium" size={FontSizes.h17} color={Colors.dark_29_29_39}>
            {question.question}
          </Text>
        ) : null}
        {question?.answers.map(({ id, answer }) => {
          const isChosen = chosen.some((other) => isSame(other, id));
          return (
            <AnswerRow
              key={id}
              text={answer}
              isChosen={isChosen}
              color={isChosen ? Colors.blue_50_104_173 : Colors.dark_29_29_39}
              onPress={() => onChange({ ...progress, record: toggleAnswer(record, program, question, id) })}
            />
          );
        })}
      </ScrollView>
      <QuizButton
        label={label}
        materialIcon="chevron-right"
        isDim={chosen.length === 0}
        disabled={chosen.length === 0 && question !== undefined}
        onPress={goOn}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 8 }, centre: { textAlign: 'center' } });
