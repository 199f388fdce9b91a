import { BarFrame } from '@/components/frame/BarFrame';
import { MapPin } from '@/components/map/MapPin';
import { referralStatusOf } from '@/config/referralStatus';
import { useLatest } from '@/data/once/useLatest';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { MapPosition } from '@/platform/MapView.types';

import { changeReferral } from '../referral/changeReferral';
import { referralNews } from '../referral/referralNews';
import type { ReferralSite } from '../referral/ReferralSite';
import { PositionPicker } from './PositionPicker';

export interface EditPositionParams {
  currentSite: ReferralSite;
  coordinate?: MapPosition | null;
  /** Gets the saved position, once the screen has gone back. */
  returnDataFromEditPosition: (position: MapPosition) => void;
}

/** Moves proposed premises to where they really are. */
export function SiteEditPositionScreen() {
  const { params, goBack } = useRoute<'SiteEditPositionScreen'>();
  const { coordinate, returnDataFromEditPosition } = params;
  const site = useLatest(referralNews, params.currentSite, 'id');
  const { ask } = useOverlay();
  const submit = useSubmit();

  const save = (position: MapPosition) =>
    submit({
      send: () => changeReferral(site, { lat: position.latitude, lng: position.longitude }),
      notice: 'Cập nhật tọa độ mới thành công',
      onSent: () => {
        goBack();
        returnDataFromEditPosition(position);
      },
      failure: { fallback: 'Không cập nhật được tọa độ mới' },
    });

  return (
    <BarFrame title={site.address ?? ''} titleLines={1}>
      <PositionPicker
        start={coordinate ?? null}
        pin={<MapPin color={referralStatusOf(site.status).pin} photo={site.location_pictures?.[0]} />}
        button="Xác nhận"
        onPick={(position) =>
          ask({
            title: 'Xác nhận',
            message: 'Bạn có chắc chắn muốn xác nhận vị trí này?',
            no: 'Hủy',
            onYes: () => void save(position),
          })
        }
      />
    </BarFrame>
  );
}
