import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '@/components/frame/Page';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Icon } from '@/components/icons/Icon';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputTitle } from '@/components/inputs/InputTitle';
import { PickerField } from '@/components/inputs/PickerField';
import { ActionSheet } from '@/components/sheets/ActionSheet';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { ClubBar } from './ClubBar';

const genders = [
  { id: 0, name: 'Male' },
  { id: 1, name: 'Female' },
];

/** A draft of the form for new members: it holds what is typed, and sends nothing yet. */
export function CustomerClubRegisterScreen() {
  const [name, setName] = useState('');
  const [address, setAddress] = useState('');
  const [phone, setPhone] = useState('');
  const [email, setEmail] = useState('');
  const [gender, setGender] = useState(-1);
  return (
    <Page backgroundColor={Colors.f7f7f9}>
      <ClubBar title="Đăng ký mới" />
      <ScrollBody>
        <View style={styles.photo}>
          <Icon materialIcon="camera" size={28} color={Colors.gray_txt_search} />
        </View>
        <InputTitle title="Họ và tên" value={name} onChangeText={setName} />
        <PickerField
          title="Giới tính"
          value={genders[gender]?.name}
          renderPicker={(close) => (
            <ActionSheet
              visible
              title="Giới tính"
              actions={genders.map(({ id, name: text }) => ({ text, onPress: () => setGender(id) }))}
              onClose={close}
            />
          )}
        />
        <FieldCard>
          <FieldTitle title="Ngày sinh" />
          <View style={styles.birthday} />
        </FieldCard>
        <InputTitle
          title="Số điện thoại"
          value={phone}
          onChangeText={setPhone}
          inputProps={{ keyboardType: 'phone-pad' }}
        />
        <InputTitle
          title="Email"
          value={email}
          onChangeText={setEmail}
          inputProps={{ keyboardType: 'email-address', autoCapitalize: 'none' }}
        />
        <InputTitle title="Địa chỉ" value={address} onChangeText={setAddress} />
      </ScrollBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  photo: {
    width: 105,
    height: 80,
    marginBottom: 10,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.greyBorder,
    borderRadius: Corners.control,
    backgroundColor: Colors.white,
  },
  birthday: { height: 40 },
});
