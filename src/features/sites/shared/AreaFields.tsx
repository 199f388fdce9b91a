import { InputDropDown } from '@/components/inputs/InputDropDown';
import type { MovedOn } from '@/components/utils/useEdits';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { AreaType } from '../map/SiteAreaListScreen';
import type { Area, SitePlace } from './SitePlace';

export type Areas = Pick<SitePlace, 'province' | 'district' | 'ward'>;

interface Props {
  areas: Areas;
  /** Gets all three: whatever belonged to another province or district has gone. */
  onChange: (areas: Areas) => void;
  isForce?: boolean;
  /** Of a form over premises that are known. */
  movedOn?: MovedOn<Areas>;
  /** Filters ask for no ward, and take any area as long as none is chosen. */
  isFilter?: boolean;
}

const CHOOSE = 'Vui lòng chọn';

const nameOf = ({ name }: Area) => name;

/** Province, district and ward, each chosen within the one before. */
export function AreaFields({ areas, onChange, isForce, movedOn, isFilter = false }: Props) {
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

  return (
    <>
      <InputDropDown
        isForce={isForce}
        title={isFilter ? 'Tỉnh/Thành phố' : 'Thành Phố/tỉnh'}
        placeholder={isFilter ? 'Tất cả' : CHOOSE}
        value={province?.name}
        error={movedOn?.('province', nameOf)}
        onPress={choose(0)}
      />
      <InputDropDown
        isForce={isForce}
        title={isFilter ? 'Quận/Huyện' : 'Quận/huyện'}
        placeholder={isFilter ? 'Bấm chọn quận/huyện' : CHOOSE}
        value={district?.name}
        error={movedOn?.('district', nameOf)}
        disabled={!province}
        onPress={choose(1, province?.db_id)}
      />
      {isFilter ? null : (
        <InputDropDown
          isForce={isForce}
          title="Phường/xã"
          placeholder={CHOOSE}
          value={ward?.name}
          error={movedOn?.('ward', nameOf)}
          disabled={!district}
          onPress={choose(2, district?.db_id)}
        />
      )}
    </>
  );
}
