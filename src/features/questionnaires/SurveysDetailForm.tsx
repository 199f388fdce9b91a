/*
 * Lays out the page of the survey whose `db_id` is in the route. `useSurvey` supplies the data and
 * the actions, and the page shows either the questions or a message that the survey was answered
 * before. A change goes from a question block through `answer` to the store and comes back as new
 * `questions`; the button in the bar calls `send`.
 */
import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { useRoute } from '@/navigation/useRoute';

import { alreadyAnswered } from './alreadyAnswered';
import { SurveyQuestionBlock } from './SurveyQuestionBlock';
import { useSurvey } from './useSurvey';

/** One questionnaire, to be answered once. */
export function SurveysDetailForm() {
  const { params } = useRoute<'SurveysDetailForm'>();
  const { query, survey, questions, answer, send } = useSurvey(params.db_id);
  // `survey` is null until this page's own survey has loaded, so nothing can be sent while it
  // loads or after a failed load. The button then turns transparent instead of being removed.
  const canSend = survey !== null && !survey.answered;

  return (
    <BarFrame
      title="Khảo sát"
      rightView={
        <IconButton
          icon="yes"
          label="Gửi khảo sát"
          size={24}
          color={canSend ? Colors.white : Colors.transparent}
          disabled={!canSend}
          onPress={send}
        />
      }
    >
      <RecordView query={query} record={survey} contentContainerStyle={styles.page}>
        {({ name, answered }) =>
          answered ? (
            <EmptyView text={alreadyAnswered} />
          ) : (
            <>
              <Text size={FontSizes.medium} color={Colors.dark} style={styles.name}>
                {name}
              </Text>
              {questions.map((question, index) => (
                <SurveyQuestionBlock
                  key={question.db_id}
                  question={question}
                  index={index}
                  onAnswer={answer}
                />
              ))}
            </>
          )
        }
      </RecordView>
    </BarFrame>
  );
}

/**
 * Without padding on the page, the backgrounds of the question blocks reach its edges; the name
 * therefore brings its own.
 */
const styles = StyleSheet.create({ page: { padding: 0 }, name: { padding: pageInset } });
