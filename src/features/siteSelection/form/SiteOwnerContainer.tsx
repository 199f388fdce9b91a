import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';
import { PhoneField } from '@/components/inputs/PhoneField';

import type { SectionProps } from './SiteInfomationContainer';

export const SiteOwnerContainer = ({ form, onChange, movedOn }: SectionProps) => (
  <ScrollBody>
    <InputTitle
      isForce
      title="Tên chủ nhà"
      value={form.owner_name}
      onChangeText={(owner_name) => onChange({ owner_name })}
      error={movedOn('owner_name')}
      inputProps={{ placeholder: 'Vui lòng nhập' }}
    />
    <PhoneField
      isForce
      title="Số điện thoại chủ nhà"
      value={form.owner_phone}
      onChangeText={(owner_phone) => onChange({ owner_phone })}
      error={movedOn('owner_phone')}
      inputProps={{ placeholder: 'Vui lòng nhập' }}
      maxLength={11}
    />
  </ScrollBody>
);
