import { AnswerCard } from './AnswerCard';

interface Props {
  title?: string;
  textBtn?: string;
  onBtnPress?: () => void;
}

/** Thanks for an answer, or says something else with one button, in a `DialogContainer`. */
export const ThanksDialog = ({ title = 'Cảm ơn phản hồi của bạn', textBtn = 'OK', onBtnPress }: Props) => (
  <AnswerCard title={title} answers={[{ text: textBtn, onPress: onBtnPress }]} />
);
