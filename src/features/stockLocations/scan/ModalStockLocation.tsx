import { useWindowDimensions } from 'react-native';

import type { GetLocationsBelongToWarehouseQuery } from '@/__generated__/GetLocationsBelongToWarehouseQuery.graphql';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { RowOf } from '@/store/kit/RowOf';

import { StockPlaces } from '../shared/StockPlaces';

export type WarehouseLocation = RowOf<GetLocationsBelongToWarehouseQuery, 'getLocationsBelongToWarehouse'>;

interface Props {
  data: readonly WarehouseLocation[];
  onPress: (location: WarehouseLocation) => void;
  onClose: () => void;
}

/** Asks at which of its locations a product is to be checked; draw it while the question is open. */
export function ModalStockLocation({ data, onPress, onClose }: Props) {
  const { height } = useWindowDimensions();
  return (
    <BottomSheet visible title="Danh sách lô" height={height * 0.7} closesBeside={false} onClose={onClose}>
      <ScrollBody>
        <StockPlaces places={data} onPress={onPress} />
      </ScrollBody>
    </BottomSheet>
  );
}
