import { InputDropDown } from '@/components/inputs/InputDropDown';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { AreaType } from '../map/SiteAreaListScreen';
import type { SitePlace } from './SitePlace';

export type Areas = Pick<SitePlace, 'province' | 'district' | 'ward'>;

interface Props {
  areas: Areas;
  /** Gets all three: whatever belonged to another province or district has gone. */
  onChange: (areas: Areas) => void;
  isForce?: boolean;
  /** Filters ask for no ward. */
  hasWard?: boolean;
  placeholder?: string;
}

/** Province, district and ward, each chosen within the one before. */
export function AreaFields({
  areas,
  onChange,
  isForce,
  hasWard = true,
  placeholder = 'Vui lòng chọn',
}: Props) {
  const dispatch = useAppDispatch();
  const { province, district, ward } = areas;

  const choose = (type: AreaType, parent_id?: number) => () =>
    void dispatch(
      actions.navListArea({
        type,
        parent_id,
        returnDataFromListArea: ({ area }) =>
          onChange(
            [
              { province: area, district: null, ward: null },
              { province, district: area, ward: null },
              { province, district, ward: area },
            ][type]!,
          ),
      }),
    );

  const shared = { isForce, placeholder };
  return (
    <>
      <InputDropDown {...shared} title="Thành Phố/tỉnh" value={province?.name} onPress={choose(0)} />
      <InputDropDown
        {...shared}
        title="Quận/huyện"
        value={district?.name}
        disabled={!province}
        onPress={choose(1, province?.db_id)}
      />
      {hasWard ? (
        <InputDropDown
          {...shared}
          title="Phường/xã"
          value={ward?.name}
          disabled={!district}
          onPress={choose(2, district?.db_id)}
        />
      ) : null}
    </>
  );
}
