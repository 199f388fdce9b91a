import { Colors } from '@/config/theme/Colors';

import { AnswerCard } from './AnswerCard';

interface ConfirmDialogProps {
  title?: string;
  description?: string;
  textBtnLeft?: string;
  onBtnLeftPress?: () => void;
  textBtnRight?: string;
  onBtnRightPress?: () => void;
}

/** A question with two answers, for a `DialogContainer`. No screen uses it. */
export const ConfirmDialog = ({
  title,
  description,
  textBtnLeft,
  onBtnLeftPress,
  textBtnRight,
  onBtnRightPress,
}: ConfirmDialogProps) => (
  <AnswerCard
    title={title || 'Xác nhận'}
    message={description || 'Bạn có chắc chắn về điều này?'}
    answers={[
      { text: textBtnLeft || 'Hủy', onPress: onBtnLeftPress, color: Colors.boldGrey },
      { text: textBtnRight || 'Đồng ý', onPress: onBtnRightPress },
    ]}
  />
);
