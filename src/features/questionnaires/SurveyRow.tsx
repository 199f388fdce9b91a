/*
 * Shows a survey as a card with its name and the first and last day it is open, written like
 * 31/12/2025; what a touch on the card does is left to the caller.
 */
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import type { SurveyForm } from '@/store/surveys/SurveyForm';

interface Props {
  survey: SurveyForm;
  onPress: () => void;
}

export const SurveyRow = ({ survey: { name, start_time, end_time }, onPress }: Props) => (
  <Card onPress={onPress}>
    <Text face="bold" size={FontSizes.medium} color={Colors.dark}>
      {name}
    </Text>
    <Text color={Colors.warm_grey}>
      Từ: {dateText(start_time, 'DD/MM/YYYY')} Đến: {dateText(end_time, 'DD/MM/YYYY')}
    </Text>
  </Card>
);
