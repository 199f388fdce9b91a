import { View } from 'react-native';

import { Line } from '@/components/details/Line';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { FilterButton } from '@/components/buttons/FilterButton';
import { CheckBox } from '@/components/inputs/CheckBox';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { RadioRow } from '@/components/inputs/RadioRow';
import { SearchBar } from '@/components/inputs/SearchBar';
import { CenteredText } from '@/components/states/CenteredText';
import { Text } from '@/components/Text';

import { Section } from '../Section';

const nothing = () => undefined;

export const Inputs = () => (
  <View>
    <Section name="SearchBar">
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <SearchBar placeholder="Nhập tên hoặc mã sản phẩm" onChangeText={nothing} />
        <FilterButton />
      </View>
      <View style={{ height: 8 }} />
      <SearchBar value="Panadol" showBtnSearch onChangeText={nothing} />
    </Section>
    <Section name="InputTitle">
      <InputTitle title="Số nhà" isForce inputProps={{ placeholder: 'Nhập số nhà' }} />
      <InputTitle title="Tên đường" value="Nguyễn Thị Minh Khai" />
      <InputTitle title="Số tiền" isForce value="12a" error="Số tiền chỉ gồm chữ số" />
      <InputTitle
        title="Ghi chú"
        value={'Tủ lạnh số 2 không lên đèn.\nĐã rút phích cắm.'}
        inputProps={{ multiline: true, numberOfLines: 3 }}
      />
    </Section>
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
