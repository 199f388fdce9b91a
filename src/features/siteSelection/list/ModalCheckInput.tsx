import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { approveSiteSelectionMutation } from '@/__generated__/approveSiteSelectionMutation.graphql';
import type { rejectSiteSelectionMutation } from '@/__generated__/rejectSiteSelectionMutation.graphql';
import { FormDialog } from '@/components/dialogs/FormDialog';
import { CheckBox } from '@/components/inputs/CheckBox';
import { NoteField } from '@/components/inputs/NoteField';
import { runOperation } from '@/data/graphql/runOperation';
import { ifLost } from '@/data/NoAnswerError';
import { ServiceError } from '@/data/ServiceError';

import { siteNews } from '../siteNews';

const approveMutation = graphql`
  mutation approveSiteSelectionMutation($id: Int!, $aligned: Boolean, $comment: String) {
    approveSiteSelection(id: $id, aligned: $aligned, comment: $comment)
  }
`;
const rejectMutation = graphql`
  mutation rejectSiteSelectionMutation($id: Int!, $aligned: Boolean, $comment: String) {
    rejectSiteSelection(id: $id, aligned: $aligned, comment: $comment)
  }
`;

export type Decision = 'Approve' | 'Reject';

interface Note {
  id: number;
  aligned: boolean;
  comment: string;
}

const decide = {
  Approve: async (note: Note) =>
    (await runOperation<approveSiteSelectionMutation>(approveMutation, note)).approveSiteSelection,
  Reject: async (note: Note) =>
    (await runOperation<rejectSiteSelectionMutation>(rejectMutation, note)).rejectSiteSelection,
};

/** The service can't be asked at which step a site is; its list can be narrowed to one. */
const UNCLEAR =
  'Mất kết nối nên chưa rõ mặt bằng đã được cập nhật hay chưa. Hãy lọc danh sách theo trạng thái để kiểm tra trước khi gửi lại.';

interface Props {
  /** The site's `db_id`. */
  id: number;
  title: Decision;
  onClose: () => void;
}

/** Takes a site on to its next step, or out of the choice, with a note. */
export function ModalCheckInput({ id, title, onClose }: Props) {
  const [comment, setComment] = useState('');
  const [aligned, setAligned] = useState(false);

  async function send() {
    const isDone = await decide[title]({ id, aligned, comment }).catch(ifLost(UNCLEAR));
    if (!isDone) throw new ServiceError();
  }

  return (
    <FormDialog
      title={title}
      sendText="Ok"
      backText="Huy"
      send={send}
      notice="Cập nhật thành công"
      failure={{ fallback: 'Cập nhật thất bại' }}
      onSent={() => siteNews.tell()}
      onFailed={() => siteNews.tell()}
      onClose={onClose}
    >
      <CheckBox showsLabel label="Aligned ?" value={aligned} onValueChange={() => setAligned(!aligned)} />
      <NoteField
        lines={3}
        placeholder="Nhập gi chú"
        value={comment}
        onChangeText={setComment}
        inputProps={{ autoFocus: true }}
      />
    </FormDialog>
  );
}
