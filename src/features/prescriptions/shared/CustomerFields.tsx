import { FormHeading } from '@/components/inputs/FormHeading';
import { InputTitle } from '@/components/inputs/InputTitle';
import { PhoneField } from '@/components/inputs/PhoneField';
import { NoteField } from '@/components/inputs/NoteField';

export interface Customer {
  phone: string;
  name: string;
  note: string;
}

export const noCustomer: Customer = { phone: '', name: '', note: '' };

/** The services want a name and a number even of customers who gave none. */
export const sentCustomer = ({ phone, name, note }: Customer): Customer => ({
  phone: phone || '0',
  name: name || 'Khach',
  note,
});

interface Props {
  value: Customer;
  onChange: (customer: Customer) => void;
  /** The longest name and note that the service takes. */
  maxLength?: number;
  /** Stands in the empty field of the number. */
  phoneHint?: string;
}

/** Whose prescription it is. All of it may stay empty. */
export const CustomerFields = ({ value, onChange, maxLength, phoneHint = 'Điền số' }: Props) => (
  <>
    <FormHeading text="Thông tin khách hàng" />
    <PhoneField
      title="Số điện thoại"
      value={value.phone}
      onChangeText={(phone) => onChange({ ...value, phone })}
      inputProps={{ placeholder: phoneHint }}
    />
    <InputTitle
      title="Họ tên"
      value={value.name}
      onChangeText={(name) => onChange({ ...value, name })}
      inputProps={{ maxLength, placeholder: 'Điền tên' }}
    />
    <NoteField
      title="Ghi chú"
      placeholder="Ghi chú"
      value={value.note}
      onChangeText={(note) => onChange({ ...value, note })}
      maxLength={maxLength}
    />
  </>
);
