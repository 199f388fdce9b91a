import { useState } from 'react';

import { DetailText } from '@/components/details/DetailText';
import { FormDialog } from '@/components/dialogs/FormDialog';
import { CheckBox } from '@/components/inputs/CheckBox';
import { NoteField } from '@/components/inputs/NoteField';
import { LoadState } from '@/components/states/LoadState';
import { MovedOnError } from '@/data/once/MovedOnError';
import { useCallQuery } from '@/data/useCallQuery';

import { siteNews } from '../siteNews';
import { decideOnSite, stepOf, type Decision } from './decideOnSite';
import type { SiteSelection } from './siteSelectionQuery';

interface Props {
  site: SiteSelection;
  title: Decision;
  onClose: () => void;
}

/** Takes a site on to its next step, or out of the choice, with a note. */
export function ModalCheckInput({ site, title, onClose }: Props) {
  const progress = useCallQuery(stepOf, site);
  const { data: step, show } = progress;
  const [comment, setComment] = useState('');
  const [aligned, setAligned] = useState(false);

  return (
    <FormDialog
      title={title}
      sendText="Ok"
      backText="Huy"
      disabled={!step}
      send={() => (step ? decideOnSite(site, step, title, { aligned, comment }) : undefined)}
      notice="Cập nhật thành công"
      failure={{ fallback: 'Cập nhật thất bại' }}
      onSent={() => siteNews.tell()}
      onFailed={(error) => {
        if (error instanceof MovedOnError) show(error.now as typeof step);
        siteNews.tell();
      }}
      onClose={onClose}
    >
      {step ? <DetailText label="Bước hiện tại:" value={step} /> : <LoadState {...progress} />}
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
