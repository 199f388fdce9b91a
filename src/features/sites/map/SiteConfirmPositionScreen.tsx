import { BarFrame } from '@/components/frame/BarFrame';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { MapPosition } from '@/platform/MapView.types';

import type { PlaceOnMap } from '../shared/SitePlace';
import { addressOf } from './addressOf';
import { PositionPicker } from './PositionPicker';

export interface ConfirmPositionParams {
  coordinate?: MapPosition | null;
  /** What the form knows of the address. */
  fullAddress: string;
  /** Gets the confirmed place, once the screen has gone back. */
  returnDataFromConfirmCoordinate: (place: PlaceOnMap) => void;
}

/** Where the premises of a form are. */
export function SiteConfirmPositionScreen() {
  const { params, goBack } = useRoute<'SiteConfirmPositionScreen'>();
  const { ask } = useOverlay();
  const submit = useSubmit();

  const confirm = (userPosition: MapPosition) =>
    submit({
      send: () => addressOf(userPosition, params.coordinate),
      onSent: (address) => {
        goBack();
        params.returnDataFromConfirmCoordinate({ userPosition, ...address });
      },
    });

  return (
    <BarFrame title={params.fullAddress || 'Vị trí mặt bằng'} titleLines={1}>
      <PositionPicker
        start={params.coordinate ?? null}
        button="Xác nhận"
        onPick={(position) =>
          ask({
            title: 'Xác nhận',
            message: 'Bạn có chắc chắn muốn xác nhận vị trí này?',
            no: 'Hủy',
            onYes: () => void confirm(position),
          })
        }
      />
    </BarFrame>
  );
}
