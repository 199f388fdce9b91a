import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { graphql } from 'relay-runtime';

import type { DepartmentQuery } from '@/__generated__/DepartmentQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { Touchable } from '@/components/Touchable';
import { COMPANY_EMAIL_DOMAIN } from '@/config/settings';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { Bilingual, bilingualDialog } from './Bilingual';
import { EmailCheckField, fieldBorder } from './EmailCheckField';
import { EmailCheckPage } from './EmailCheckPage';
import { ModalDepartment, type Department } from './ModalDepartment';
import { sendEmailCode } from './sendEmailCode';

const query = graphql`
  query DepartmentQuery($page: Int, $limit: Int) {
    department(limit: $limit, page: $page) {
      id
      db_id
      name
      code
    }
  }
`;

function faultOf(email: string) {
  if (!email) return 'Bạn chưa nhập email /Please Input Email';
  return email.endsWith(COMPANY_EMAIL_DOMAIN) ? undefined : 'Email không hợp lệ /Invalid Email';
}

/** Takes the employee's company e-mail address and department. */
export function EmailCheckScreen() {
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();
  const submit = useSubmit();
  const departments = useWholeQuery<DepartmentQuery>(query, {});
  const [email, setEmail] = useState('');
  const [department, setDepartment] = useState<Department | null>(null);
  const [isChoosing, setChoosing] = useState(false);
  const [emailError, setEmailError] = useState<string>();
  const [departmentError, setDepartmentError] = useState<string>();

  function checkDepartment() {
    setDepartmentError(department ? undefined : 'Bạn chưa chọn bộ phận /Please Select Your Department');
    return department;
  }

  /** Without an address no code is sent, and there is nothing to confirm. */
  const send = ({ db_id: department_id }: Department, address: string | null) =>
    submit({
      send: () => sendEmailCode({ department_id, email: address }),
      onSent: () =>
        dispatch(
          address
            ? actions.navChangeScreen({ screenName: 'OPT_POPUP_SCREEN', email: address, department_id })
            : actions.navMain(),
        ),
      failure: bilingualDialog,
    });

  function confirm() {
    Keyboard.dismiss();
    const fault = faultOf(email);
    setEmailError(fault);
    const chosen = checkDepartment();
    if (chosen && !fault) void send(chosen, email);
  }

  function goOnWithoutAddress() {
    Keyboard.dismiss();
    const chosen = checkDepartment();
    if (chosen) void send(chosen, null);
  }

  function close() {
    Keyboard.dismiss();
    tell({
      ...bilingualDialog,
      message:
        'Cập nhật thông tin không thành công. Vui lòng cập nhật sau! / Update failed. Please update later!',
      onClose: () => dispatch(actions.navMain()),
    });
  }

  return (
    <EmailCheckPage onClose={close}>
      <Bilingual vi="Xác Nhận Thông Tin" en="(Verify Your Information)" face="bold" size={FontSizes.h20} />
      <Bilingual
        vi="Việc xác nhận thông tin giúp hệ thống cải thiện và hỗ trợ bạn tốt hơn."
        en="Comfirmation Leads To Be Improved System And Support You More Effectively"
      />
      <EmailCheckField
        value={email}
        onChangeText={setEmail}
        placeholder="Email công ty của bạn/Email company"
        autoComplete="email"
        error={emailError}
      />
      <InputDropDown
        value={department?.name}
        placeholder="Chọn bộ phận làm việc/Your Department"
        onPress={() => setChoosing(true)}
        error={departmentError}
        containerStyle={fieldBorder(departmentError)}
      />
      <Button text="XÁC NHẬN/CONFIRM" onPress={confirm} />
      <Touchable onPress={goOnWithoutAddress}>
        <Bilingual
          vi="Chưa có Email công ty"
          en="I Haven’t Been Given An Email Yet"
          color={Colors.primaryKeyColor}
          style={styles.link}
        />
      </Touchable>
      <ModalDepartment
        visible={isChoosing}
        departments={departments}
        selected={department}
        onSelect={(chosen) => {
          setDepartment(chosen);
          setChoosing(false);
        }}
        onClose={() => setChoosing(false)}
      />
    </EmailCheckPage>
  );
}

const styles = StyleSheet.create({
  link: { paddingVertical: 8, textDecorationLine: 'underline' },
});
