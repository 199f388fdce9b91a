import { useState } from 'react';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { CheckBox } from '@/components/inputs/CheckBox';
import { NoteField } from '@/components/inputs/NoteField';
import { MovedOnError } from '@/data/once/MovedOnError';

import { siteNews } from '../siteNews';
import { decideOnSite, type Decision, type Step } from './decideOnSite';
import type { SiteSelection } from './siteSelectionQuery';

interface Props {
  site: SiteSelection;
  /** At which step the site was listed, if only one step's sites were. */
  listedStep: Step | null;
  title: Decision;
  onClose: () => void;
}

/** Takes a site on to its next step, or out of the choice, with a note. */
export function ModalCheckInput({ site, listedStep, title, onClose }: Props) {
  const [step, setStep] = useState(listedStep);
  const [comment, setComment] = useState('');
  const [aligned, setAligned] = useState(false);

  return (
    <FormDialog
      title={title}
      sendText="Ok"
      backText="Huy"
      send={() => decideOnSite({ site, step }, title, { aligned, comment })}
      notice="Cập nhật thành công"
      failure={{ fallback: 'Cập nhật thất bại' }}
      onSent={() => siteNews.tell()}
      onFailed={(error) => {
        if (error instanceof MovedOnError)
          setStep((error.now as { step: Step | null } | undefined)?.step ?? null);
        siteNews.tell();
      }}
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
