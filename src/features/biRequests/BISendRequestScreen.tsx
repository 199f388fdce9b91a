/*
 * Takes a title and a content from the employee and sends them as a new BI request. A press runs
 * send through submit; send checks both fields and then calls create, which guards against sending
 * the same request twice. After success the notice is shown, the page goes back, and whoever
 * opened it is told through onRefresh.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';
import { NoteField } from '@/components/inputs/NoteField';
import { agrees } from '@/data/once/agrees';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import { createRequest, loadRequests } from './biReportRequests';
import { RequesterCard } from './RequesterCard';

export interface NewBiRequestParams {
  /** Called when a request was sent, or may have been. */
  onRefresh?: () => void;
}

/** Asks the BI team for a new report. */
export function BISendRequestScreen() {
  const { params, goBack } = useRoute<'BI_SEND_REQUEST_SCREEN'>();
  // Only for display: the mutation takes a title and a content, and nothing about the requester.
  const user = useAppSelector((state) => state.user);
  const [title, setTitle] = useState('');
  const [content, setContent] = useState('');
  const { tell } = useOverlay();
  const submit = useSubmit();
  // One typed character in either field is enough to ask before leaving; an untouched form closes
  // at once.
  useConfirmLeave(title !== '' || content !== '');
  // If the answer to a request is lost, it may have been stored all the same. loadRequests fetches
  // the requests that are there, agrees compares them with the one sent, and idOf tells them
  // apart, so that a stored request is not created again.
  const create = useCreateOnce({
    name: 'BI request',
    idOf: ({ db_id }) => db_id,
    loadPage: loadRequests,
    isOwn: agrees,
    send: createRequest,
    news: { tell: () => params.onRefresh?.() },
  });

  // The title is checked first, and either message ends the attempt before create is called. Only
  // an empty field is refused; what is typed goes out untrimmed, spaces included.
  function send() {
    if (!title) return void tell({ message: 'Bạn phải nhập tiêu đề' });
    if (!content) return void tell({ message: 'Bạn phải nhập nội dung' });
    return create({ title, content });
  }

  // Keeps the keyboard from changing words or capitals in what will be sent.
  const asTyped = { autoCorrect: false, autoCapitalize: 'none' } as const;
  return (
    <BarFrame title="Gửi yêu cầu">
      <ScrollBody>
        <RequesterCard {...user} />
        <InputTitle
          title="Tiêu đề"
          value={title}
          onChangeText={setTitle}
          inputProps={{ ...asTyped, placeholder: 'Nhập tiêu đề' }}
        />
        <NoteField
          title="Nội dung"
          placeholder="Nhập nội dung"
          value={content}
          onChangeText={setContent}
          inputProps={asTyped}
        />
      </ScrollBody>
      <FootBar>
        <Button
          text="Gửi yêu cầu"
          onPress={() => void submit({ send, notice: 'Gửi yêu cầu thành công', onSent: goBack })}
        />
      </FootBar>
    </BarFrame>
  );
}
