import { useState } from 'react';
import { View } from 'react-native';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { NoteField } from '@/components/inputs/NoteField';
import { StarRating } from '@/components/inputs/StarRating';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';
import type { Submission } from '@/navigation/useSubmit';

interface Rating {
  rate: number;
  description: string;
}

interface Props<Answer> extends Omit<Submission<Answer>, 'send'> {
  question: string;
  button: string;
  /** What was said before; it can't be changed any more. */
  given?: { readonly rate?: number | null; readonly description?: string | null } | null;
  /** Nobody gets past it without a rating, unless that can't be sent. */
  isDue?: boolean;
  /** There is nothing left to send. */
  disabled?: boolean;
  send: (rating: Rating) => Promise<Answer>;
  onClose: () => void;
}

const verdicts = ['Chưa Hoàn Thành', 'Hoàn Thành', 'Hoàn Thành', 'Hoàn Thành', 'Hoàn Thành Tốt'];

const NO_RATING: Rating = { rate: verdicts.length, description: '' };

/** Asks how content the store is with the work. */
export function RatingDialog<Answer>({ question, button, given, send, ...dialog }: Props<Answer>) {
  const [typed, setTyped] = useState(NO_RATING);
  // A colleague may rate the work while this is open.
  const rate = given ? (given.rate ?? verdicts.length) : typed.rate;
  const description = given ? (given.description ?? '') : typed.description;
  return (
    <FormDialog
      {...dialog}
      title="Đánh giá"
      keepsDraft={given != null}
      sendText={button}
      send={() => send({ rate, description })}
    >
      <View style={{ alignItems: 'center', gap: 4 }}>
        <StarRating
          rating={rate}
          starSize={32}
          selectedStar={given ? undefined : (chosen) => setTyped({ ...typed, rate: chosen })}
        />
        <Text face="demiBold" size={FontSizes.medium}>
          {verdicts[rate - 1]}
        </Text>
        <Text>{question}</Text>
      </View>
      <NoteField
        placeholder="Nhập nội dung đánh giá"
        value={description}
        onChangeText={(text) => setTyped({ ...typed, description: text })}
        inputProps={{ editable: !given }}
      />
    </FormDialog>
  );
}
