import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { NoteField } from '@/components/inputs/NoteField';
import { RadioField } from '@/components/inputs/RadioField';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useReturn } from '@/navigation/useReturn';
import { useSubmit, type Submission } from '@/navigation/useSubmit';

import { SuppliesFields, type Supply } from './SuppliesFields';

/** All but the first are somebody else's work. */
const handlingTypes = [
  { value: 'Maintenance', label: 'Bảo trì' },
  { value: 'Outsource', label: 'Bảo hành' },
  { value: 'Additional', label: 'Phát sinh' },
] as const;

export interface Receipt<Contractor> {
  plannedAt: Dayjs;
  /** False where that is the time of now, with which the form begins. */
  isTimeChosen: boolean;
  type: (typeof handlingTypes)[number]['value'];
  contractor: Contractor | null;
  supplies: readonly Supply[];
  note: string;
}

interface Props<Contractor, Answer> extends Omit<Submission<Answer>, 'send'> {
  title: string;
  /** What the note begins with. */
  note?: string;
  /** Whether the work may take material from the store. */
  hasSupplies?: boolean;
  chooseContractor: (onSelected: (contractor: Contractor) => void) => void;
  send: (receipt: Receipt<Contractor>) => Promise<Answer>;
}

const chosen = (supplies: readonly (Supply | null)[]) =>
  supplies
    .filter((supply) => supply !== null)
    .map((supply) => ({ ...supply, quantity: supply.quantity || 1 }));

/** Takes on what a store asked for: when it will be done, and by whom. */
export function ReceiveForm<Contractor extends { name?: string | null }, Answer>({
  title,
  note: startNote = '',
  hasSupplies = false,
  chooseContractor,
  send,
  ...submission
}: Props<Contractor, Answer>) {
  const [openedAt, setOpenedAt] = useState(() => dayjs());
  const [chosenTime, setChosenTime] = useState<Dayjs | null>(null);
  const plannedAt = chosenTime ?? openedAt;
  const [type, setType] = useState<Receipt<Contractor>['type']>('Maintenance');
  const [contractor, setContractor] = useState<Contractor | null>(null);
  const [isMissing, setIsMissing] = useState(false);
  const [supplies, setSupplies] = useState<readonly (Supply | null)[]>([null]);
  const [note, setNote] = useState(startNote);
  const submit = useSubmit();

  const isOwnWork = type === 'Maintenance';
  const isEdited = note !== startNote || !isOwnWork || chosenTime !== null || supplies.some(Boolean);
  useConfirmLeave(isEdited);
  useReturn(() => setOpenedAt(dayjs()));
  const takesSupplies = isOwnWork && hasSupplies;

  function sendReceipt() {
    Keyboard.dismiss();
    const needsContractor = !isOwnWork && !contractor;
    setIsMissing(needsContractor);
    if (needsContractor) return;
    return send({
      plannedAt,
      isTimeChosen: chosenTime !== null,
      type,
      contractor,
      supplies: takesSupplies ? chosen(supplies) : [],
      note,
    });
  }

  return (
    <BarFrame title={title}>
      <ScrollBody>
        <DateTimeField title="Thời gian dự kiến thực hiện" value={plannedAt} onChange={setChosenTime} />
        <RadioField title="Loại yêu cầu" choices={handlingTypes} value={type} onChange={setType} />
        {isOwnWork ? null : (
          <InputDropDown
            title="Nhà thầu"
            isForce
            placeholder="Chọn nhà thầu"
            value={contractor?.name}
            error={isMissing && !contractor ? 'Vui lòng chọn nhà thầu' : undefined}
            onPress={() => chooseContractor(setContractor)}
          />
        )}
        {takesSupplies ? <SuppliesFields supplies={supplies} onChange={setSupplies} /> : null}
        <NoteField title="Ghi chú" value={note} onChangeText={setNote} />
        <Button text="Tiếp nhận" onPress={() => void submit({ ...submission, send: sendReceipt })} />
      </ScrollBody>
    </BarFrame>
  );
}
