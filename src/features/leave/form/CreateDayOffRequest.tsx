import { useState } from 'react';
import { Keyboard } from 'react-native';
import { graphql } from 'relay-runtime';

import type { CreateDayOffRequestTypeQuery } from '@/__generated__/CreateDayOffRequestTypeQuery.graphql';
import { ElevatedButton } from '@/components/buttons/ElevatedButton';
import { DateRange } from '@/components/filters/DateRange';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputTitle } from '@/components/inputs/InputTitle';
import { NoteField } from '@/components/inputs/NoteField';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { today } from '@/platform/useToday';
import type { RowOf } from '@/store/kit/RowOf';

import { noPerson, PersonField } from './PersonField';
import { useFileLeave } from './useFileLeave';

export interface LeaveFormParams {
  /** "manage" files for somebody else, who is chosen first. */
  type: 'employee' | 'manage';
}

const typesQuery = graphql`
  query CreateDayOffRequestTypeQuery {
    storeDateOffType {
      db_id
      code
      name
      description
    }
  }
`;

type LeaveType = RowOf<CreateDayOffRequestTypeQuery, 'storeDateOffType'>;

/** Asks for leave. */
export function CreateDayOffRequest() {
  const { params, goBack } = useRoute<'CreateDayOffRequest'>();
  const isManager = params.type === 'manage';
  const [employee, setEmployee] = useState(noPerson);
  const [type, setType] = useState<LeaveType | null>(null);
  const [openedOn, setOpenedOn] = useState(today);
  const [chosenDays, setDays] = useState<{ from: string; to: string } | null>(null);
  const days = chosenDays ?? { from: openedOn, to: openedOn };
  const [phone, setPhone] = useState<string | null>(null);
  const [substitute, setSubstitute] = useState(noPerson);
  const [isChecked, setIsChecked] = useState(false);
  const [reason, setReason] = useState('');
  const types = useGraphQuery<CreateDayOffRequestTypeQuery>(typesQuery, {});
  const fileLeave = useFileLeave();
  const submit = useSubmit();
  useConfirmLeave([employee.text, type, chosenDays, phone, substitute.text, reason].some(Boolean));
  useReturn(() => setOpenedOn(today()));

  const isUndecided = substitute.text !== '' && !substitute.person;

  function send() {
    Keyboard.dismiss();
    setIsChecked(true);
    if (!type || isUndecided) return;
    return fileLeave({
      employee: employee.person,
      typeId: type.db_id,
      start_date: days.from,
      end_date: days.to,
      description: reason,
      emergency_phone: phone,
      substitute: substitute.person,
    });
  }

  return (
    <ScreenFrame title="Tạo ngày nghỉ phép">
      <ScrollBody>
        {isManager ? <PersonField title="Nhân viên" isForce value={employee} onChange={setEmployee} /> : null}
        <ChoiceField
          title="Loại nghỉ phép"
          isForce
          placeholder="Chọn loại nghỉ phép"
          source={listOfQuery(types, types.data?.storeDateOffType)}
          labelOf={({ name }) => name ?? ''}
          value={type}
          onChange={setType}
        />
        {type?.description ? (
          <Text color={Colors.warm_grey} style={{ marginHorizontal: 10, marginBottom: 10 }}>
            {type.description}
          </Text>
        ) : null}
        <FieldTitle title="Thời gian" titleStyle={{ marginHorizontal: 10, marginBottom: 4 }} />
        <DateRange
          isForce
          format="DD-MM-YYYY"
          value={days}
          onChange={({ from, to }) => setDays({ from: from ?? days.from, to: to ?? days.to })}
        />
        <InputTitle
          title="Số điện thoại liên lạc"
          value={phone ?? ''}
          onChangeText={setPhone}
          inputProps={{ keyboardType: 'number-pad', placeholder: '0901234***' }}
        />
        <PersonField
          title="Người thay thế"
          value={substitute}
          error={isChecked && isUndecided ? 'Chọn một người trong danh sách, hoặc để trống' : undefined}
          onChange={setSubstitute}
        />
        <NoteField
          title="Lý do"
          placeholder="Nội dung..."
          lines={4}
          value={reason}
          onChangeText={setReason}
        />
        <ElevatedButton
          text="Gửi đơn"
          visable={Boolean(type && (employee.person || !isManager))}
          onPress={() => void submit({ send, notice: 'Tạo thành công', onSent: goBack })}
        />
      </ScrollBody>
    </ScreenFrame>
  );
}
