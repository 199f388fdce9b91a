import { useState } from 'react';

import type { StoreRecord } from '@/store/user/Employee';

import { Button } from '../buttons/Button';
import { DialogCard } from '../dialogs/DialogCard';
import { HomeItemStore } from './HomeItemStore';

interface Props {
  data: readonly StoreRecord[];
  /** The row chosen at first; one that isn't in the list chooses none. */
  indexInit: number;
  onPressChooseStore: (store: StoreRecord) => void;
}

/** Asks which of several stores the employee stands in. */
export function HomeModalChose({ data, indexInit, onPressChooseStore }: Props) {
  const [indexSelect, setIndexSelect] = useState(indexInit);
  const chosen = data[indexSelect];
  return (
    <DialogCard
      isBranded
      title="Chọn một cửa hàng dưới đây"
      footer={
        <Button
          text="Chọn"
          disabled={!chosen}
          style={{ minWidth: 150 }}
          onPress={() => chosen && onPressChooseStore(chosen)}
        />
      }
    >
      {data.map((item, index) => (
        <HomeItemStore
          key={index}
          item={item}
          index={index}
          isSelected={index === indexSelect}
          onPress={setIndexSelect}
        />
      ))}
    </DialogCard>
  );
}
