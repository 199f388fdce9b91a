import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { AnswerRow } from './AnswerRow';
import { chosenAnswers, isSame } from './chosenAnswers';
import { QuizButton } from './QuizButton';
import type { QuizAnswer, QuizProgram, QuizRecord, QuizResult } from './Quiz';

interface Props {
  storeQuestions: readonly QuizProgram[];
  awswerStoreQuestion: readonly QuizResult[];
  record: QuizRecord;
  onPressCloseWhenComplete: () => void;
}

const isRight = ({ isCorrect }: QuizAnswer) => Number(isCorrect) === 1;

function colorOf(answer: QuizAnswer, isChosen: boolean) {
  if (isRight(answer)) return Colors.green_3_193_63;
  return isChosen ? Colors.red2 : Colors.dark_29_29_39;
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

const Red = ({ children }: { children: string }) => (
  <Text face="demiBold" color={Colors.red2}>
    {children}
  </Text>
);

const Score = ({ of: results }: { of: readonly QuizResult[] }) => (
  <Red>
    {`${sum(results.map((result) => result.totalCorrect))}/${sum(results.map((result) => result.totalQuestion))}`}
  </Red>
);

/** The score that the service gave, and all right answers. */
export function StoreQuestionResultPage({
  storeQuestions,
  awswerStoreQuestion: results,
  record,
  onPressCloseWhenComplete,
}: Props) {
  const programOf = (result: QuizResult) =>
    storeQuestions.find(({ id }) => isSame(id, result.storeProgramId));
  const resultOf = (program: QuizProgram) =>
    results.find(({ storeProgramId }) => isSame(storeProgramId, program.id));

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Heading>Cảm ơn bạn đã hoàn thành câu hỏi</Heading>
        {results.length > 0 ? (
          <Text>
            Bạn trả lời chính xác: <Score of={results} /> câu hỏi
          </Text>
        ) : null}
        {results.map((result) => {
          const program = programOf(result);
          return program ? (
            <Text key={result.storeProgramId}>
              Chương trình {program.name}: <Score of={[result]} /> câu hỏi
            </Text>
          ) : null;
        })}
        <View style={styles.line} />
        <Heading>Đáp án câu hỏi</Heading>
        {storeQuestions.map((program) => {
          const result = resultOf(program);
          return (
            <View key={program.id} style={styles.program}>
              <Text face="demiBold" size={FontSizes.medium}>
                Chương trình {program.name}
                {result ? (
                  <Red>{` (bạn trả lời chính xác ${result.totalCorrect}/${result.totalQuestion} câu hỏi)`}</Red>
                ) : null}
              </Text>
              {program.questions.map((question) => {
                const chosen = chosenAnswers(record, program, question);
                return (
                  <View key={question.id}>
                    <Text face="medium">{question.question}</Text>
                    {question.answers.map((answer) => {
                      const isChosen = chosen.some((id) => isSame(id, answer.id));
                      return (
                        <AnswerRow
                          key={answer.id}
                          text={answer.answer}
                          isChosen={isChosen}
                          color={colorOf(answer, isChosen)}
                          isHit={isChosen && isRight(answer)}
                        />
                      );
                    })}
                  </View>
                );
              })}
            </View>
          );
        })}
      </ScrollView>
      <QuizButton label="Đóng" onPress={onPressCloseWhenComplete} />
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" face="demiBold" size={FontSizes.h18} style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  page: { padding: 16, gap: 10 },
  heading: { textAlign: 'center' },
  line: { height: 1, marginVertical: 8, backgroundColor: Colors.greyBorder },
  program: { gap: 8 },
});
