import { useState } from 'react';

import { dateText } from '@/components/utils/dateText';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { messageOf } from '@/data/ServiceError';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import { isKnown, type CustomerStamp, type KnownCustomer } from '../CustomerStamp';
import { exchangeStamps, type Exchanged } from './exchangeStamps';
import { GiftResultDialog, type GiftResult, type GiftStep } from './GiftResultDialog';
import { ModalChooseOTPMethod } from './ModalChooseOTPMethod';
import { ModalEnterOTP } from './ModalEnterOTP';
import { otpWays, sendCustomerCode } from './otpWays';

interface Options {
  customer: CustomerStamp;
  gift: { db_id: number } | null;
  onExchanged: (exchanged: Exchanged) => void;
  /** Something may have changed elsewhere. */
  onFailed: () => void;
}

interface Step<Answer> {
  send: () => Promise<Answer>;
  onSent: (answer: Answer) => void;
  onRefused: (reason: string) => void;
}

const describe = ({ marketingStampGift, created_at }: NonNullable<Exchanged['earlier']>) =>
  `Khách đã nhận "${marketingStampGift?.name ?? 'quà'}" ở lần gửi trước, lúc ${dateText(created_at, 'HH:mm DD/MM/YYYY')}. Lần này chưa đổi thêm quà nào.`;

/** Leads from the ticked gift over a one-time code, which the customer gets and tells, to the exchange. */
export function useGiftExchange({ customer, gift, onExchanged, onFailed }: Options) {
  const { store, name: employeeName } = useAppSelector(({ user }) => user);
  const [step, setStep] = useState<GiftStep | null>(null);
  const [message, setMessage] = useState<string>();
  const [way, setWay] = useState(0);
  const [code, setCode] = useState('');
  const { tell } = useOverlay();
  const submit = useSubmit();
  const close = () => setStep(null);

  function showResult(result: GiftResult, text?: string) {
    setMessage(text);
    setStep(result);
  }

  /** Says what is missing, or goes on with what was chosen. */
  function withChoice(goOn: (customer: KnownCustomer, gift_id: number, store_id: number) => unknown) {
    if (!isKnown(customer.user)) tell({ message: 'Khách hàng không hợp lệ' });
    else if (!store) tell({ message: 'Bạn vui lòng chọn cửa hàng' });
    else if (!gift) tell({ message: 'Vui lòng chọn quà' });
    else goOn(customer.user, gift.db_id, store.db_id);
  }

  /** Sends once, however often it is tapped. A refusal has a dialog here that leads on, not the usual one. */
  const run = <Answer,>({ send, onSent, onRefused }: Step<Answer>) =>
    submit({
      send: () =>
        send().then(
          (answer) => () => onSent(answer),
          (error: unknown) => {
            if (isAlreadyShown(error)) throw error;
            return () => onRefused(messageOf(error));
          },
        ),
      onSent: (showOutcome) => showOutcome(),
    });

  const sendCode = () =>
    withChoice(({ db_id }) => {
      const { voice, notify } = otpWays[way]!;
      return run({
        send: () => sendCustomerCode({ user_id: db_id, voice, notify }),
        onSent: () => {
          // The one before is good for nothing any more.
          setCode('');
          showResult('ModalSendOTPSuccess');
        },
        onRefused: (reason) => showResult('ModalSendOTPError', reason),
      });
    });

  const exchange = () =>
    withChoice((user, gift_id, store_id) =>
      run({
        send: () => exchangeStamps({ customer: user, employeeName, gift_id, store_id, verify_code: code }),
        onSent: (exchanged) => {
          showResult('ModalExchangeSuccess', exchanged.earlier && describe(exchanged.earlier));
          onExchanged(exchanged);
        },
        onRefused: (reason) => {
          showResult('ModalExchangeError', reason);
          onFailed();
        },
      }),
    );

  function drawStep() {
    switch (step) {
      case null:
        return null;
      case 'ModalChooseOTPMethod':
        return (
          <ModalChooseOTPMethod way={way} onChoose={setWay} onPressSendOTP={sendCode} onPressCancel={close} />
        );
      case 'ModalEnterOTP':
        return (
          <ModalEnterOTP code={code} changeOTP={setCode} onPressConfirm={exchange} onPressCancel={close} />
        );
      default:
        return <GiftResultDialog result={step} message={message} onGo={setStep} />;
    }
  }

  return { start: () => withChoice(() => setStep('ModalChooseOTPMethod')), dialog: drawStep() };
}
