import { useState } from 'react';
import { Keyboard } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { NoteField } from '@/components/inputs/NoteField';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { systemAlert } from '@/platform/systemAlert';

interface Props {
  send: (content: string) => Promise<unknown>;
}

/** Writes a comment. The employee may go on reading while it is sent, and writing when that has failed. */
export function CommentForm({ send }: Props) {
  const [text, setText] = useState('');
  const [isSending, setIsSending] = useState(false);
  const { tellFailure } = useOverlay();
  useConfirmLeave(
    text !== '',
    isSending ? 'Bình luận đang được gửi. Nếu bạn thoát mà gửi không được, nội dung sẽ mất.' : undefined,
  );

  async function press() {
    if (!text) return void systemAlert('Thông báo', 'Vui lòng nhập nội dung nhận xét');
    Keyboard.dismiss();
    setIsSending(true);
    try {
      await send(text);
      setText('');
    } catch (error) {
      // By then they may be on another page.
      tellFailure(error, { title: 'Gửi bình luận' });
    }
    setIsSending(false);
  }

  return (
    <NoteField
      lines={2}
      placeholder="Nhận xét…"
      value={text}
      onChangeText={setText}
      inputProps={{ editable: !isSending }}
      after={
        <Button
          text={isSending ? 'Đang gửi' : 'Gửi'}
          look="compact"
          disabled={isSending}
          onPress={() => void press()}
        />
      }
    />
  );
}
