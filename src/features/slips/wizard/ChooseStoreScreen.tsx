import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { emptyDestination, type Destination, type Unit } from './Destination';
import { ItemChooseStore } from './ItemChooseStore';

interface Props {
  choseStores: readonly Destination[];
  onChooseStore: (change: (stores: readonly Destination[]) => readonly Destination[]) => void;
}

/** The second step: where the goods go, and how many. */
export function ChooseStoreScreen({ choseStores, onChooseStore }: Props) {
  const page = useRef<ScrollView>(null);
  const hasAdded = useRef(false);
  const dispatch = useAppDispatch();

  const change = (position: number, part: Partial<Destination>) =>
    onChooseStore((stores) =>
      stores.map((destination, index) => (index === position ? { ...destination, ...part } : destination)),
    );

  const chooseStore = (index: number) =>
    dispatch(actions.navSearchStoreSimpleScreen({ onSelectStore: (store) => change(index, { store }) }));
  const remove = (index: number) =>
    onChooseStore((stores) => stores.filter((_, position) => position !== index));
  const count = (index: number, unit: Unit, text: string) => change(index, { [unit]: text });

  function add() {
    hasAdded.current = true;
    onChooseStore((stores) => [...stores, emptyDestination]);
  }
  function showAdded() {
    if (hasAdded.current) page.current?.scrollToEnd();
    hasAdded.current = false;
  }

  return (
    <ScrollBody ref={page} onContentSizeChange={showAdded}>
      {choseStores.map((destination, index) => (
        <ItemChooseStore
          key={index}
          choseStore={destination}
          index={index}
          onPressStore={chooseStore}
          onPressClose={remove}
          onChangeText={count}
        />
      ))}
      <Button outlined materialIcon="plus" text="Thêm điểm giao" onPress={add} />
    </ScrollBody>
  );
}
