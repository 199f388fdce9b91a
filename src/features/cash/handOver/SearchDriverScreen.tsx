import { useState } from 'react';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { BarButton } from '@/components/frame/BarButton';
import { InputTitle } from '@/components/inputs/InputTitle';
import { PhoneField } from '@/components/inputs/PhoneField';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { usePagedList } from '@/components/lists/usePagedList';
import { AddNewDriver } from '@/data/calls/AddNewDriver';
import { useRoute } from '@/navigation/useRoute';
import type { CashDriver, CashPartner } from '@/store/cash/CashCollection';

import { GetDriver } from '../cashCalls';
import { DriverItem } from './DriverItem';

export interface DriverSearchParams {
  partner: CashPartner;
  /** Gets the driver, once the search has gone back. */
  onSelectDriver?: (driver: CashDriver, isCancelled: false) => void;
}

interface NewDriverProps {
  partner: CashPartner;
  /** What was typed before the dialog was last closed. */
  draft: { name: string; phone: string };
  onChange: (draft: NewDriverProps['draft']) => void;
  onCreated: (driver: CashDriver) => void;
  /** There may be a new driver all the same. */
  onFailed: () => void;
  onClose: () => void;
}

function NewDriverDialog({ partner, draft, onChange, onCreated, onFailed, onClose }: NewDriverProps) {
  const { phone } = draft;
  const name = draft.name.trim();
  return (
    <FormDialog
      title="Tạo mới tài xế"
      sendText="OK"
      backText="Cancel"
      keepsDraft
      disabled={!name || !phone}
      onClose={onClose}
      send={() => AddNewDriver({ name, phone, partnerId: partner.id })}
      onSent={onCreated}
      onFailed={onFailed}
    >
      <InputTitle
        title="Tên"
        value={draft.name}
        onChangeText={(text) => onChange({ ...draft, name: text })}
        inputProps={{ placeholder: 'Điền tên tài xế', autoFocus: true }}
      />
      <PhoneField
        title="Số điện thoại"
        value={draft.phone}
        onChangeText={(text) => onChange({ ...draft, phone: text })}
        inputProps={{ placeholder: 'Điền số điện thoại' }}
        maxLength={10}
      />
    </FormDialog>
  );
}

/** Finds the driver of a courier partner, or registers a new one. */
export function SearchDriverScreen() {
  const { params, goBack } = useRoute<'SEARCH_DRIVER_SCREEN'>();
  const { partner, onSelectDriver } = params;
  const [search, setSearch] = useState('');
  const [isCreating, setIsCreating] = useState(false);
  const [draft, setDraft] = useState({ name: '', phone: '' });
  const drivers = usePagedList<CashDriver, { search: string; partnerId: number }>({
    variables: { search, partnerId: partner.id },
    limit: 10,
    loadPage: ({ limit, ...asked }) => GetDriver({ ...asked, pageSize: limit }),
  });
  const choose = (driver: CashDriver) => onSelectDriver?.(driver, false);

  return (
    <>
      <PickerScreen
        title="Chọn Tài xế"
        searchHint="Nhập tên tài xế"
        serviceSearch={{ value: search, onSearch: setSearch, delay: 1000 }}
        source={drivers}
        labelOf={({ name }) => name}
        renderRow={(driver, _, onPress) => <DriverItem item={driver} onPress={onPress} />}
        emptyText={search ? 'Không tìm thấy tài xế' : 'Đối tác này chưa có tài xế'}
        onPick={choose}
        rightView={<BarButton text="Tạo mới" onPress={() => setIsCreating(true)} />}
      />
      {isCreating ? (
        <NewDriverDialog
          partner={partner}
          draft={draft}
          onChange={setDraft}
          onClose={() => setIsCreating(false)}
          onFailed={drivers.refresh}
          onCreated={(driver) => {
            goBack();
            choose(driver);
          }}
        />
      ) : null}
    </>
  );
}
