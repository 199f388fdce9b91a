import { Button } from '@/components/buttons/Button';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { Spinner } from '@/components/states/Spinner';
import { storePlace } from '@/components/stores/StoreListItem';
import { useRealStore } from '@/components/stores/useRealStore';
import { useStoreUpdate } from '@/components/stores/useStoreUpdate';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { draftFor } from '@/store/checklists/drafts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { CheckKind } from '../CheckKind';

interface Props {
  kind: CheckKind;
  onClose: () => void;
}

/** Asks whether this is the store to check, before a check starts there or goes on. */
export function StartDialog({ kind, onClose }: Props) {
  const store = useRealStore();
  const hasDraft = useAppSelector((state) => draftFor(state[kind.slice], store?.db_id) !== undefined);
  const { error, isSearching, locate } = useStoreUpdate({
    isQuiet: true,
    isOnlyForOne: kind.storeSearch === 'single',
    nowhereText: 'Không định vị được vị trí',
  });
  const dispatch = useAppDispatch();
  const start = () => {
    onClose();
    dispatch(kind.opens.run());
  };

  function question() {
    if (!store)
      return (
        <>
          <Text face="demiBold" size={FontSizes.medium}>
            Không tìm thấy cửa hàng
          </Text>
          <Text>Vui lòng cập nhật cửa hàng</Text>
        </>
      );
    if (error !== null) return <Text color={Colors.red2}>Lỗi định vị: {error}</Text>;
    return (
      <>
        <Text face="demiBold" size={FontSizes.medium}>
          Xác nhận QAQC Cửa hàng {storePlace(store)}
        </Text>
        <Button text={hasDraft ? 'Tiếp tục' : 'Bắt đầu'} onPress={start} />
      </>
    );
  }

  return (
    <DialogContainer onBack={onClose}>
      <DialogCard title={kind.title} isBranded>
        {isSearching ? (
          <Spinner size="large" accessibilityLabel="Đang tìm cửa hàng" />
        ) : (
          <>
            {question()}
            {kind.storeSearch === 'none' ? null : (
              <Button outlined text="Cập nhật cửa hàng" onPress={() => void locate()} />
            )}
          </>
        )}
        <Button outlined text="Huỷ" color={Colors.red2} onPress={onClose} />
      </DialogCard>
    </DialogContainer>
  );
}
