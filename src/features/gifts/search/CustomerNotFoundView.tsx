import { Button } from '@/components/buttons/Button';
import { EmptyView } from '@/components/states/EmptyView';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';

import { syncCustomer } from './findCustomer';

interface Props {
  phone: string;
  onSynced: () => void;
}

/** Nobody has this number yet: the customer's account may still have to be brought over from the customer app. */
export function CustomerNotFoundView({ phone, onSynced }: Props) {
  const submit = useSubmit();
  const { tell } = useOverlay();

  function sync() {
    if (!phone) return tell({ message: 'Bạn cần nhập số điện thoại' });
    void submit({
      send: () => syncCustomer(phone),
      onSent: () => tell({ message: 'Bạn đã  gửi đồng bộ thành công', onClose: onSynced }),
    });
  }

  return (
    <EmptyView
      icon="account-search-outline"
      text={`Không tìm thấy thông tin với \nsố điện thoại ${phone}\n\nVui lòng kiểm tra lại hoặc thử lại với số điện thoại khác hoặc nhấn nút bên dưới để đồng bộ thông tin với hệ thống`}
      action={<Button text="Đồng bộ thông tin" onPress={sync} />}
    />
  );
}
