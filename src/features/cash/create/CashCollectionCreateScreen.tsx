import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { StepIndicator } from '@/components/details/StepIndicator';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { FormHeading } from '@/components/inputs/FormHeading';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { NoteField } from '@/components/inputs/NoteField';
import { useFieldChain } from '@/components/inputs/useFieldChain';
import { storeText } from '@/components/stores/storeText';
import { showFaults } from '@/navigation/showFaults';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useKeyboardHeight } from '@/platform/useKeyboardHeight';
import { today } from '@/platform/useToday';
import { actions } from '@/store/actions';
import type { NewCashCollection } from '@/store/cash/CashCollection';
import { useAppDispatch } from '@/store/hooks';

import { CASH_STEPS } from '../CASH_STEPS';
import type { CashUser } from '../cashTexts';
import { countedIn, denominations } from '../denominations';
import { noHandOver, type HandOverDraft } from '../handOver/HandOverDraft';
import { revenueAmounts } from '../revenueAmounts';
import {
  buildOrderInput,
  faultOf,
  nextLine,
  NO_NOTE,
  NO_STORE,
  revenueOf,
  SAME_DAY,
  type CashForm,
  type RevenueLine,
} from './CashForm';
import { CashTotals } from './CashTotals';
import { ItemSheetNotes } from './ItemSheetNotes';
import { RevenueLineEditor } from './RevenueLineEditor';
import { useCashCreation } from './useCashCreation';
import { useOrderCreation, useStoreQuestion } from './useOrderCreation';

export interface NewCashParams {
  user?: CashUser;
}

const emptyForm = (): CashForm => ({ store: null, lines: [nextLine([], today())], counts: {}, note: '' });

/** Counts what a store has taken, day by day and note by note, and makes an order of it for a courier. */
export function CashCollectionCreateScreen() {
  const { params, goBack } = useRoute<'CASH_CREATE_NEW_SCREEN'>();
  const [blank, setBlank] = useState(emptyForm);
  const [form, setForm] = useState(blank);
  /** What was said in the second step stays known while something is corrected here. */
  const handOver = useRef<HandOverDraft>(noHandOver);
  const [isChecked, setIsChecked] = useState(false);
  const isTyping = useKeyboardHeight() > 0;
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  const askAboutStore = useStoreQuestion();
  const { store, lines, counts, note } = form;
  const change = (part: Partial<CashForm>) => setForm((held) => ({ ...held, ...part }));
  const changeLines = (next: (held: readonly RevenueLine[]) => readonly RevenueLine[]) =>
    setForm((held) => ({ ...held, lines: next(held.lines) }));

  const [revenue, counted] = [revenueOf(lines), countedIn(counts)];
  useConfirmLeave(revenue + counted > 0 || note !== '' || store !== null);
  useReturn(() => {
    if (form !== blank) return;
    const anew = emptyForm();
    setBlank(anew);
    setForm(anew);
  });

  const chain = useFieldChain([
    ...lines.flatMap(({ id }) => revenueAmounts.map(({ key }) => `${id} ${key}`)),
    ...denominations.map(({ id }) => id),
  ]);

  const creation = useCashCreation();
  const { createOrder, dialogs } = useOrderCreation({
    creation,
    user: params.user,
    onEnd: goBack,
  });

  /** Goes on with the order, if nothing is missing or wrong. */
  function settle(next: (input: NewCashCollection) => void) {
    Keyboard.dismiss();
    const input = buildOrderInput(form);
    const fault = faultOf(input);
    if (fault) {
      setIsChecked(true);
      showFaults();
      return tell({ message: fault, button: 'OK' });
    }
    askAboutStore(input.storeCode, () => next(input));
  }

  const shownFault = isChecked ? faultOf(buildOrderInput(form)) : null;
  /** The field that is at fault says so. */
  const errorOf = (fault: string) => (shownFault === fault ? fault : undefined);

  const openHandOver = (data: NewCashCollection) =>
    void dispatch(
      actions.navChangeScreen({
        screenName: 'DRIVER_INFO_ADD_SCREEN',
        params: {
          data,
          creation,
          user: params.user,
          handOver: handOver.current,
          onHandOver: (draft) => {
            handOver.current = draft;
          },
          goBack,
        },
      }),
    );

  return (
    <BarFrame title="Tạo đơn thu hộ">
      <ScrollBody>
        <StepIndicator steps={CASH_STEPS} current={0} />
        <InputDropDown
          isForce
          title="Mã cửa hàng"
          placeholder="Chọn cửa hàng"
          value={store && storeText({ code: store.code, address: store.address })}
          error={errorOf(NO_STORE)}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'SEARCH_STORE_CASH_SCREEN',
                onSelectStore: (chosen) => {
                  if (chosen.code !== store?.code) handOver.current = noHandOver;
                  change({ store: chosen });
                },
              }),
            )
          }
        />

        <FormHeading text="Khoản thu" />
        {lines.map((line, index) => (
          <RevenueLineEditor
            key={line.id}
            receipt={{ index, item: line }}
            error={lines.findIndex(({ date }) => date === line.date) < index ? errorOf(SAME_DAY) : undefined}
            fieldOf={(key) => chain.field(`${line.id} ${key}`)}
            onChangeCashCollections={(part) =>
              changeLines((held) =>
                held.map((other) => (other.id === line.id ? { ...other, ...part } : other)),
              )
            }
            onRemoveReceipt={
              index > 0 ? () => changeLines((held) => held.filter(({ id }) => id !== line.id)) : undefined
            }
          />
        ))}
        <Button
          outlined
          materialIcon="plus"
          text="Thêm ngày doanh thu"
          onPress={() => changeLines((held) => [...held, nextLine(held, today())])}
        />

        <FormHeading text="Đếm tiền mặt" />
        <Card style={styles.notes}>
          {denominations.map(({ id, value }) => (
            <ItemSheetNotes
              key={id}
              value={value}
              count={counts[id]}
              field={chain.field(id)}
              onChange={(count) => setForm((held) => ({ ...held, counts: { ...held.counts, [id]: count } }))}
            />
          ))}
        </Card>

        <NoteField
          title="Ghi chú"
          isForce={lines.some(({ other }) => other > 0)}
          placeholder="Ghi rõ phần tiền khác là tiền gì"
          lines={2}
          value={note}
          error={errorOf(NO_NOTE)}
          onChangeText={(text) => change({ note: text })}
          containerStyle={styles.note}
        />
      </ScrollBody>
      <CashTotals revenue={revenue} counted={counted} onNext={isTyping ? chain.next : undefined} />
      {isTyping ? null : (
        <FootBar>
          <Button outlined text="Tạo đơn ngay" onPress={() => settle(createOrder)} />
          <Button text="Tiếp tục" onPress={() => settle(openHandOver)} />
        </FootBar>
      )}
      {dialogs}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  notes: { gap: 8 },
  note: { marginTop: 10 },
});
