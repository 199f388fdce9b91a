import { Button } from '@/components/buttons/Button';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { EmptyView } from '@/components/states/EmptyView';
import { dateText } from '@/components/utils/dateText';
import { nameOfIssue } from '@/config/stockIssue';

import { StockIssueCard } from '../shared/StockIssueCard';
import type { StockLocationScanEntry } from './useScannedList';

interface Props {
  entries: readonly StockLocationScanEntry[];
  onPressItem: (entry: StockLocationScanEntry) => void;
  onStart: () => void;
}

export const StockLocationScannedList = ({ entries, onPressItem, onStart }: Props) =>
  entries.length === 0 ? (
    <EmptyView
      icon="barcode-off"
      text={'Không có sản phẩm\n\nVui lòng nhấn nút bên dưới để bắt đầu kiểm tra\nvị trí sản phẩm'}
      action={<Button text="Bắt đầu quét sản phẩm" onPress={onStart} />}
    />
  ) : (
    <ScrollBody contentContainerStyle={{ paddingVertical: 8 }}>
      {entries.map((entry) => (
        <StockIssueCard
          key={`${entry.codeProduct} ${entry.codePosition}`}
          issue={nameOfIssue(entry.issueType)}
          product={entry.codeProduct}
          location={entry.codePosition}
          time={dateText(entry.date, 'DD/MM/YYYY HH:mm')}
          onPress={() => onPressItem(entry)}
        />
      ))}
    </ScrollBody>
  );
