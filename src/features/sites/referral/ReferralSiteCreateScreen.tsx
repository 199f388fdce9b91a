import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isSame } from '@/data/once/isSame';
import { useNews } from '@/data/once/newsOf';
import { useEdits } from '@/components/utils/useEdits';
import { Button } from '@/components/buttons/Button';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputTitle } from '@/components/inputs/InputTitle';
import { PhoneField } from '@/components/inputs/PhoneField';
import { fixedList } from '@/components/lists/fixedList';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { AddressFields } from '../shared/AddressFields';
import { AreaFields, type Areas } from '../shared/AreaFields';
import { DecimalField } from '../shared/DecimalField';
import { PhotoSlots } from '../shared/PhotoSlots';
import type { PlaceOnMap } from '../shared/SitePlace';
import { SizeField } from '../shared/SizeField';
import { changeReferral } from './changeReferral';
import { referralNews } from './referralNews';
import {
  contentOfForm,
  emptied,
  emptyForm,
  emptySlots,
  filled,
  formOf,
  hasFault,
  isFilled,
  slotsOf,
  type ReferralForm,
} from './ReferralForm';
import type { ReferralSite } from './ReferralSite';
import { RewardBanner } from './RewardBanner';
import { useReferralCreation } from './useReferralCreation';

export interface ReferralFormParams {
  /** Called when the premises have been saved and the form has closed. */
  returnDataFromCreateSite?: () => void;
  isEditting?: boolean;
  currentSite?: ReferralSite;
}

const FEWEST_PHOTOS = 3;
const facades = fixedList([1, 2, 3, 4], (count) => count);

/** Proposes premises for a new store, or mends what was proposed. */
export function ReferralSiteCreateScreen() {
  const { params, goBack } = useRoute<'ReferralSiteCreateScreen'>();
  const [site, setSite] = useState(params.isEditting ? params.currentSite : undefined);
  useNews(referralNews, (changed) => changed && changed.id === site?.id && setSite(changed));
  const edits = useEdits<ReferralForm>(site ? formOf(site) : emptyForm);
  const { form, edit: change, isEdited, movedOn } = edits;
  /** What the map has filled in. */
  const [fromMap, setFromMap] = useState({ street_name: '', street_no: '' });
  const [newPhotos, setSlots] = useState(emptySlots);
  const slots = site ? slotsOf(site.location_pictures ?? []) : newPhotos;

  const dispatch = useAppDispatch();
  const { ask, tell } = useOverlay();
  const create = useReferralCreation();
  const submit = useSubmit();

  useConfirmLeave(
    isEdited || newPhotos.some(({ photo }) => photo),
    'Bạn có chắc chắn muốn thoát màn hình tạo thông tin mặt bằng?',
  );

  function takePlace({ userPosition, streetName, streetNumber = '' }: PlaceOnMap) {
    change({ position: userPosition });
    // The map knows a house nearby. Whoever has typed the address has stood before it.
    if (!streetName || !isSame(form, fromMap)) return;
    const found = { street_name: streetName, street_no: streetNumber };
    setFromMap(found);
    change(found);
  }

  const openMap = () =>
    dispatch(
      actions.navConfirmPositionSite({
        coordinate: form.position,
        fullAddress: [
          form.street_no,
          form.street_name,
          form.ward?.name,
          form.district?.name,
          form.province?.name,
        ]
          .filter(Boolean)
          .join(' '),
        returnDataFromConfirmCoordinate: takePlace,
      }),
    );

  /** The position belongs to the area in which it was looked for. */
  function changeAreas(areas: Areas) {
    change({ ...areas, position: null });
    if (form.position)
      tell({ message: 'Khu vực đã thay đổi. Vui lòng chọn lại vị trí mặt bằng trên bản đồ.' });
  }

  function send() {
    const content = contentOfForm(form, slots);
    if (!site && content.location_pictures.length < FEWEST_PHOTOS) {
      return tell({
        message: 'Vui lòng cung cấp thêm một số hình ảnh về mặt bằng. Ít nhất là 3 hình!',
      });
    }
    // The service knows the views by their order alone: a further photo would take the place of a missing one.
    const missing = newPhotos.find(({ caption, photo }) => caption && !photo);
    if (!site && missing) return tell({ message: `Vui lòng thêm hình "${missing.caption}"` });
    void submit<unknown>({
      send: () => (site ? changeReferral(site, content) : create(content)),
      onSent: (saved) => {
        if (site && saved) edits.reset();
        tell({
          message: site ? 'Mặt bằng đã được cập nhật thành công!' : 'Mặt bằng đã được tạo thành công!',
          button: 'Xác nhận',
          onClose: () => {
            goBack();
            params.returnDataFromCreateSite?.();
          },
        });
      },
      // Only new premises go out with photos.
      failure: site ? undefined : { fallback: 'Hình ảnh đã quá dung lượng!' },
    });
  }

  const askForName = () =>
    ask({
      message:
        'Chỉ cần bổ sung thêm tên và số điện thoại chủ nhà là bạn sẽ có cơ hội nhận được tiền thưởng 10 triệu đồng!',
      yes: 'Tiếp tục',
      no: 'Trở lại',
      onYes: send,
    });

  const sizeField = (title: string, field: 'length' | 'width' | 'rental_area') => (
    <SizeField
      title={title}
      value={form[field]}
      onChangeText={(typed) => change({ [field]: typed })}
      error={movedOn(field)}
    />
  );

  return (
    <ScreenFrame title="Tạo thông tin mặt bằng">
      <ScrollBody>
        <View style={styles.photos}>
          <FieldTitle isForce title="Hình chụp mặt bằng (tối thiểu 3 hình)" />
          <PhotoSlots
            slots={slots}
            onFill={site ? undefined : (index, photo) => setSlots((held) => filled(held, index, photo))}
            onRemove={site ? undefined : (index) => setSlots((held) => emptied(held, index))}
          />
        </View>
        <AreaFields isForce areas={form} onChange={changeAreas} movedOn={movedOn} />
        <AddressFields
          isForce
          needsPosition={false}
          address={form}
          onChange={change}
          movedOn={movedOn}
          onOpenMap={openMap}
        />
        <View style={styles.line}>
          <View style={styles.half}>{sizeField('Chiều ngang (m)', 'width')}</View>
          <View style={styles.half}>{sizeField('Chiều dài (m)', 'length')}</View>
        </View>
        <View style={styles.line}>
          <View style={styles.half}>{sizeField('Diện tích (m²)', 'rental_area')}</View>
          <View style={styles.half}>
            <ChoiceField
              title="Số mặt tiền"
              source={facades}
              labelOf={String}
              value={form.facade_number}
              onChange={(facade_number) => change({ facade_number })}
              error={movedOn('facade_number')}
            />
          </View>
        </View>
        <DecimalField
          title="Giá thuê (triệu đồng/tháng)"
          value={form.price}
          onChangeText={(price) => change({ price })}
          error={movedOn('price')}
        />
        <InputTitle
          title="Tên chủ nhà"
          value={form.name}
          onChangeText={(name) => change({ name })}
          error={movedOn('name')}
          inputProps={{ placeholder: 'Vui lòng nhập' }}
        />
        <PhoneField
          title="Số điện thoại chủ nhà"
          isForce
          value={form.phone}
          onChangeText={(phone) => change({ phone })}
          error={movedOn('phone')}
          inputProps={{ placeholder: 'Vui lòng nhập' }}
          maxLength={11}
        />
        <Button
          text={site ? 'Cập nhật' : 'Gửi thông tin'}
          disabled={!isFilled(form) || hasFault(form)}
          onPress={form.name.trim() ? send : askForName}
        />
      </ScrollBody>
      <RewardBanner />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  photos: { gap: 6, marginBottom: 10 },
  line: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
