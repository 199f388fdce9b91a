import { useEffect, useRef } from 'react';

import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { RSheetData } from '@/components/sheets/RSheetData';
import type { SheetHandle } from '@/components/sheets/useSheet';

const drivers = ['Trần Văn Bình', 'Lê Thị Cúc', 'Phạm Quốc Dũng', 'Võ Minh Đức', 'Đặng Thu Hà'];

export function Sheet() {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.open(), []);
  return (
    <RSheetData
      ref2={sheet}
      title="Chọn tài xế"
      data={drivers}
      height={420}
      showSearch
      renderItem={({ item }) => <TextValueSpaceBetween text={item} value="Rảnh" />}
    />
  );
}
