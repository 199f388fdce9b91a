import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { ReasonDialog } from '@/components/dialogs/ReasonDialog';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { Colors } from '@/config/theme/Colors';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit, type Submission } from '@/navigation/useSubmit';

import type { Registration } from '../registrations';
import { decideOn, type Decision } from './decideOn';
import { DecisionNotice, type Outcome } from './DecisionNotice';
import { RegistrationDetail } from './RegistrationDetail';

export interface ConfirmTrainingParams {
  item: Registration;
  /** Called after a decision, and after one that was refused. */
  onRefresh?: () => void;
}

/** Shows a registration that waits, and approves or denies it. */
export function ConfirmTrainingRegisterScreen() {
  const { params, goBack } = useRoute<'ConfirmTrainingRegisterScreen'>();
  const { item, onRefresh } = params;
  const [isDenying, setIsDenying] = useState(false);
  const [outcome, setOutcome] = useState<Outcome | null>(null);
  const submit = useSubmit();

  const submissionOf = (decision: Decision, message: string): Submission<readonly Registration[]> => ({
    send: () => decideOn(item, decision),
    onSent: ({ length }) => setOutcome({ message, asked: 1, done: length }),
    onFailed: onRefresh,
  });

  function finish() {
    onRefresh?.();
    goBack();
  }

  return (
    <BarFrame title="Duyệt đăng ký đào tạo">
      <RegistrationDetail registration={item} />
      <FootBar>
        <Button text="Từ chối" onPress={() => setIsDenying(true)} />
        <Button
          text="Duyệt đăng ký"
          color={Colors.green_25_172_0}
          onPress={() => void submit(submissionOf({ action: 'Approve' }, 'Duyệt đăng ký thành công'))}
        />
      </FootBar>
      {isDenying ? (
        <ReasonDialog
          title="Lý do từ chối đăng ký đào tạo"
          placeholder="Nhập nội dung tại đây"
          sendText="Gửi lý do"
          submission={(reason) => submissionOf({ action: 'Deny', reason }, 'Gửi thành công')}
          onClose={() => setIsDenying(false)}
        />
      ) : null}
      {outcome ? <DecisionNotice outcome={outcome} onClose={finish} /> : null}
    </BarFrame>
  );
}
