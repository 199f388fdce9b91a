import { BarFrame } from '@/components/frame/BarFrame';
import { MapPin } from '@/components/map/MapPin';
import { referralStatusOf } from '@/config/referralStatus';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { MapPosition } from '@/platform/MapView.types';

import { UpdateReferralSiteApi } from '../referral/referralApi';
import { contentOf, type ReferralSite } from '../referral/ReferralSite';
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
  const { currentSite: site, coordinate, returnDataFromEditPosition } = params;
  const { ask } = useOverlay();
  const submit = useSubmit();

  const save = (position: MapPosition) =>
    submit({
      // The service takes the whole record, photos included.
      send: () =>
        UpdateReferralSiteApi({
          ...contentOf(site),
          id: site.id,
          lat: position.latitude,
          lng: position.longitude,
        }),
      notice: 'Cập nhật tọa độ mới thành công',
      onSent: () => {
        goBack();
        returnDataFromEditPosition(position);
      },
      failure: { fallback: 'Không cập nhật được tọa độ mới' },
    });

  return (
    <BarFrame title={site.address ?? ''}>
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
