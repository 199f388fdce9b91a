import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { Colors } from '@/config/theme/Colors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { TransferKind } from '../TransferKind';
import { useTransferLookup } from './useTransferLookup';

/** Finds a transfer order by its code, or by a product that it carries. */
export function SearchTFByScanScreen({ kind }: { kind: TransferKind }) {
  const dispatch = useAppDispatch();
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const search = () => dispatch(kind.opens.search());
  return (
    <BarFrame
      title="Tìm TF"
      // The field of a scanner handset takes codes only.
      rightView={
        isHandset ? (
          <IconButton
            materialIcon="magnify"
            label="Tìm theo tên"
            size={28}
            color={Colors.white}
            onPress={search}
          />
        ) : null
      }
    >
      <ScannerFrame
        hint={'Hướng camera vào mã vạch hoặc QR\nđể tiến hành tìm kiếm TF'}
        placeholder="Nhập thông tin tìm kiếm"
        onSearch={search}
        onCode={useTransferLookup(kind)}
      />
    </BarFrame>
  );
}
