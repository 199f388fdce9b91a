import { BarFrame } from '@/components/frame/BarFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { useAppDispatch } from '@/store/hooks';

import type { TransferKind } from '../TransferKind';
import { useTransferLookup } from './useTransferLookup';

/** Finds a transfer order by its code, or by a product that it carries. */
export function SearchTFByScanScreen({ kind }: { kind: TransferKind }) {
  const dispatch = useAppDispatch();
  return (
    <BarFrame title="Tìm TF">
      <ScannerFrame
        hint="Hướng camera vào mã vạch hoặc QR để tiến hành tìm kiếm TF"
        placeholder="Nhập thông tin tìm kiếm"
        onSearch={() => dispatch(kind.opens.search())}
        onCode={useTransferLookup(kind)}
      />
    </BarFrame>
  );
}
