/*
 * Draws one survey question: a numbered title, the input its type calls for, an optional
 * description and the extra text boxes it allows. Free text gets a note field, while other types
 * list their offered answers through `OfferedAnswer`. No answer is stored here: the inputs read
 * from `question` and report through `onAnswer`, so the parent has to apply each change and pass
 * the question back in.
 */
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/inputs/CheckBox';
import { InputTitle } from '@/components/inputs/InputTitle';
import { NoteField } from '@/components/inputs/NoteField';
import { RadioRow } from '@/components/inputs/RadioRow';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { placeOfText, type AnswerChange, type AnsweredQuestion } from '@/store/surveys/AnsweredQuestion';
import { QuestionType } from '@/store/surveys/SurveyForm';

import { pickHint } from './pickHint';
import { RatingPointPicker } from './RatingPointPicker';

interface Props {
  question: AnsweredQuestion;
  /**
   * Counts from 0, while the title and the accessibility labels show `index + 1`.
   */
  index: number;
  onAnswer: (change: AnswerChange) => void;
}

/** A question with everything that answers it; every second one stands on grey. */
export function SurveyQuestionBlock({ question, index, onAnswer }: Props) {
  const { db_id: question_id, name, custom_answer_description, max_custom_answer } = question;
  // Text of an extra box, or of the main free-text field if no box is given. `placeOfText` finds
  // the position, because in a free-text question the main answer comes first and moves the boxes
  // up by one: box 1 then stands at place 2. A place not filled yet reads as an empty string.
  const textAt = (box?: number) => question.custom_answers[placeOfText(question, box)] ?? '';

  return (
    <View style={[styles.block, index % 2 === 1 && styles.odd]}>
      <Text face="bold" size={FontSizes.medium} color={Colors.dark} style={styles.title}>
        {index + 1}. {name} {pickHint(question)}
      </Text>
      {question.type === QuestionType.freeText ? (
        <NoteField
          value={textAt()}
          lines={4}
          placeholder="Nhập câu trả lời"
          containerStyle={styles.field}
          inputProps={{ accessibilityLabel: `Câu ${index + 1}: Câu trả lời` }}
          onChangeText={(text) => onAnswer({ question_id, text })}
        />
      ) : (
        question.surveyAnswers.map((answer) => (
          <OfferedAnswer key={answer.db_id} question={question} answer={answer} onAnswer={onAnswer} />
        ))
      )}
      {custom_answer_description ? <Text>{custom_answer_description}</Text> : null}
      {Array.from({ length: max_custom_answer ?? 0 }, (_, box) => (
        <InputTitle
          key={box}
          value={textAt(box)}
          containerStyle={styles.field}
          inputProps={{
            placeholder: String(box + 1),
            accessibilityLabel: `Câu ${index + 1}: Ý kiến khác ${box + 1}`,
          }}
          onChangeText={(text) => onAnswer({ question_id, index: box, text })}
        />
      ))}
    </View>
  );
}

interface OfferedAnswerProps extends Pick<Props, 'question' | 'onAnswer'> {
  answer: AnsweredQuestion['surveyAnswers'][number];
}

/**
 * One offered answer. Types other than rating and choice show just the name, without an input.
 */
function OfferedAnswer({ question, answer, onAnswer }: OfferedAnswerProps) {
  // An untouched answer counts as unchecked, and in a rating as 1 point.
  const { db_id: answer_id, isChecked = false, value = 1 } = answer;
  const ids = { question_id: question.db_id, answer_id };
  // `||` replaces an empty name as well as a missing one.
  const name = answer.name || 'Chưa có tên';
  if (question.type === QuestionType.rating) {
    return (
      <RatingPointPicker
        name={name}
        value={value}
        max={question.max_answer_point ?? 1}
        onPick={(point) => onAnswer({ ...ids, value: point })}
      />
    );
  }
  if (question.type !== QuestionType.choice) return <Text size={FontSizes.medium}>{name}</Text>;
  // The change names the touched answer alone; in a single-choice question, unchecking the former
  // answer is left to the handler of `onAnswer`.
  const toggle = () => onAnswer({ ...ids, isChecked: !isChecked });
  return question.max_answer === 1 ? (
    <RadioRow value={isChecked} onPress={toggle}>
      <Text size={FontSizes.medium} style={styles.answer}>
        {name}
      </Text>
    </RadioRow>
  ) : (
    <CheckBox showsLabel value={isChecked} label={name} onValueChange={toggle} />
  );
}

/**
 * The later entry of a style array wins, so `odd` has to follow `block` to replace its white.
 */
const styles = StyleSheet.create({
  block: { gap: 4, padding: pageInset, backgroundColor: Colors.white },
  title: { marginBottom: 4 },
  odd: { backgroundColor: '#f2f2f2' },
  field: { borderColor: Colors.greyBorder },
  answer: { flexShrink: 1 },
});
