/*
 * Shows the form controls in captioned groups, covering empty, filled, required, disabled and
 * error states. Inputs itself is stateless; the controls that respond to typing or pressing live
 * in Amounts and Switches, which keep their own state. A change there re-renders only that group
 * and not the whole page. The other controls get constants, and their errors are passed in as text
 * and not worked out here.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Line } from '@/components/details/Line';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { FilterButton } from '@/components/buttons/FilterButton';
import { CheckBox } from '@/components/inputs/CheckBox';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { MoneyField } from '@/components/inputs/MoneyField';
import { MoneyInput } from '@/components/inputs/MoneyInput';
import { NoteField } from '@/components/inputs/NoteField';
import { QuantityStepper } from '@/components/inputs/QuantityStepper';
import { RadioRow } from '@/components/inputs/RadioRow';
import { SearchBar } from '@/components/inputs/SearchBar';
import { Switch } from '@/components/inputs/Switch';
import { CenteredText } from '@/components/states/CenteredText';
import { Text } from '@/components/Text';

import { Section } from '../Section';

/**
 * Stands in where a change handler is wanted but the value shown should stay as written.
 */
const nothing = () => undefined;

function Amounts() {
  // Both money controls read and write this one amount, so typing in either updates the other. The
  // type allows null, so the amount can also be absent, which is different from 0.
  const [money, setMoney] = useState<number | null>(12500000);
  // Belongs to the first stepper only. The other two are fixed at 0 and 1234567, the lower end and
  // a number wide enough to strain the layout.
  const [count, setCount] = useState(12);
  // Counting each accented letter as one, the text has 84 characters, so it starts near the
  // maxLength of 100 and a little typing reaches the limit. The second NoteField is empty and has
  // an error instead.
  const [note, setNote] = useState(
    'Tủ lạnh số 2 không lên đèn, đã rút phích cắm và chuyển toàn bộ vắc xin sang tủ số 1.',
  );
  return (
    <>
      <Section name="MoneyField, MoneyInput">
        <MoneyField title="Chi phí" isForce value={money} onChangeValue={setMoney} />
        <MoneyInput
          label="Tiền thu tại cửa hàng"
          placeholder="Nhập số tiền"
          textAlign="center"
          value={money}
          onChangeValue={setMoney}
        />
      </Section>
      <Section name="QuantityStepper">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          <QuantityStepper label="Hộp" value={count} onChangeText={setCount} />
          <QuantityStepper label="Vỉ" value={0} onChangeText={nothing} />
          <QuantityStepper label="Viên" value={1234567} onChangeText={nothing} />
        </View>
      </Section>
      <Section name="NoteField">
        <NoteField title="Nội dung yêu cầu" isForce value={note} onChangeText={setNote} maxLength={100} />
        <NoteField value="" lines={2} maxLength={200} placeholder="Nhận xét…" error="Nhập nhận xét" />
      </Section>
    </>
  );
}

function Switches() {
  // One flag feeds the whole group. Some controls show it and others show its opposite, so the on
  // and off looks are on screen together whichever way it stands.
  const [isOn, setIsOn] = useState(true);
  // Ignores any argument and inverts the flag from the current render. That suits both check
  // boxes, since the one showing isOn and the one showing !isOn must change together whichever is
  // pressed.
  const flip = () => setIsOn(!isOn);
  // The long labels check that text wraps beside the control instead of pushing it out of the row.
  // The disabled Switch is fixed to on, and the last CheckBox passes visible={false} to show what
  // remains of it when hidden.
  return (
    <Section name="Switch, CheckBox">
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <Switch label="Áp dụng" value={isOn} onValueChange={setIsOn} />
        <Switch label="Áp dụng" value={!isOn} onValueChange={setIsOn} />
        <Switch label="Áp dụng" value disabled onValueChange={setIsOn} />
      </View>
      <Switch showsLabel label="Trễ hạn" value={isOn} onValueChange={setIsOn} />
      <Switch
        showsLabel
        label="Chỉ hiện những yêu cầu đã trễ hạn của tất cả cửa hàng mà tôi phụ trách"
        value={!isOn}
        onValueChange={setIsOn}
      />
      <CheckBox showsLabel label="Vị trí còn tồn" value={isOn} onValueChange={flip} />
      <CheckBox
        showsLabel
        label="Khách hàng đã được tư vấn cách dùng thuốc, liều dùng và các tác dụng phụ có thể gặp"
        value={!isOn}
        onValueChange={flip}
      />
      <CheckBox showsLabel label="Đơn bổ sung" visible={false} value={false} />
    </Section>
  );
}

/**
 * The value "12a" is paired with a message saying the amount may hold digits only; the pairing is
 * written by hand, so changing the value will not remove the error. RadioRow appears with value,
 * without it, and disabled with a larger outer circle. The InputDropDown samples run through
 * required, long value, error and disabled. CenteredText gets a box 120 high so that there is a
 * space to be centred in.
 */
export const Inputs = () => (
  <View>
    <Section name="SearchBar">
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <SearchBar placeholder="Nhập tên hoặc mã sản phẩm" onChangeText={nothing} />
        <FilterButton isOn />
      </View>
      <View style={{ height: 8 }} />
      <SearchBar value="Panadol" showBtnSearch onChangeText={nothing} />
    </Section>
    <Section name="InputTitle">
      <InputTitle title="Số nhà" isForce inputProps={{ placeholder: 'Nhập số nhà' }} />
      <InputTitle title="Tên đường" value="Nguyễn Thị Minh Khai" />
      <InputTitle title="Số tiền" isForce value="12a" error="Số tiền chỉ gồm chữ số" />
    </Section>
    <Amounts />
    <Switches />
    <Section name="InputDropDown">
      <InputDropDown title="Quận, huyện" isForce />
      <InputDropDown
        title="Cửa hàng"
        value="TV0123 , 215 Nguyễn Văn Cừ, phường 4, quận 5, thành phố Hồ Chí Minh"
      />
      <InputDropDown title="Nhà thầu" error="Chọn nhà thầu" />
      <InputDropDown title="Ngày tạo" value="02/03/2026" disabled />
    </Section>
    <Section name="CheckBox, RadioRow">
      <View style={{ flexDirection: 'row' }}>
        <CheckBox value={false} label="Nghỉ có phép" />
        <CheckBox value label="Đã đọc quy định" />
        <CheckBox value visible={false} label="Đã duyệt" />
      </View>
      <RadioRow value>
        <Text>Cả ngày</Text>
      </RadioRow>
      <RadioRow>
        <Text>Nửa ngày</Text>
      </RadioRow>
      <RadioRow disabled outerCircleSize={30}>
        <Text>Không chọn được</Text>
      </RadioRow>
    </Section>
    <Section name="TextValueSpaceBetween, Line">
      <TextValueSpaceBetween text="Mã đơn" value="SO-2026-000412" />
      <TextValueSpaceBetween
        text="Địa chỉ giao hàng"
        value="215 Nguyễn Văn Cừ, phường 4, quận 5, thành phố Hồ Chí Minh"
      />
      <Line />
    </Section>
    <View style={{ height: 120 }}>
      <CenteredText text="Chưa có đơn nào" />
    </View>
  </View>
);
