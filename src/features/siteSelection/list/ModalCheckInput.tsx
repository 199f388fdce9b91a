import { useState } from 'react';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { CheckBox } from '@/components/inputs/CheckBox';
import { NoteField } from '@/components/inputs/NoteField';

import { siteNews } from '../siteNews';
import { decideOnSite, type Decision } from './decideOnSite';
import type { SiteSelection } from './siteSelectionQuery';

interface Props {
  site: SiteSelection;
  title: Decision;
  onClose: () => void;
}

/** Takes a site on to its next step, or out of the choice, with a note. */
export function ModalCheckInput({ site, title, onClose }: Props) {
  const [comment, setComment] = useState('');
  const [aligned, setAligned] = useState(false);

  return (
    <FormDialog
      title={title}
      sendText="Ok"
      backText="Huy"
      send={() => decideOnSite(site, title, { aligned, comment })}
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
