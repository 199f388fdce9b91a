/*
 * Holds the form for a competitor's store and sends it. The place, with its areas, address and
 * position, is one state that the area fields, the address fields and the map all write to;
 * competitor, date, description and photos stand beside it. Saving checks the fields and turns
 * them into the mutation's variables, hands these with the pictures to the creation hook, and
 * leaves the screen once the success message is closed.
 */
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { CompetitorQuery } from '@/__generated__/CompetitorQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { DateField } from '@/components/dates/DateField';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { InputTitle } from '@/components/inputs/InputTitle';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { checkAndCreateVariablesWhenCreateCompetitorStore } from '@/components/utils/checkAndCreateVariablesWhenCreateCompetitorStore';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { isSame } from '@/data/once/isSame';
import { GUIDE_COMPETITOR_STORE } from '@/features/help/shared/guides/GUIDE_COMPETITOR_STORE';
import { AddressFields } from '@/features/sites/shared/AddressFields';
import { AreaFields } from '@/features/sites/shared/AreaFields';
import { noPhotos, PremisesPhotos, uploadsOf } from '@/features/sites/shared/PremisesPhotos';
import { noPlace, type SitePlace } from '@/features/sites/shared/SitePlace';
import { useLocationPicker } from '@/features/sites/shared/useLocationPicker';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { RowOf } from '@/store/kit/RowOf';

import { useCompetitorStoreCreation } from './useCompetitorStoreCreation';

const competitorQuery = graphql`
  query CompetitorQuery($name_like: String, $limit: Int, $page: Int) {
    competitor(page: $page, limit: $limit, name_like: $name_like) {
      id
      db_id
      name
      description
    }
  }
`;

export interface CompetitorFormParams {
  /** Called when the store has been recorded, or may have been. */
  resetList?: () => void;
}

/** Records a store that another chain has opened. */
export function CompetitorStoreCreateScreen() {
  const { params, goBack } = useRoute<'COMPETITOR_STORE_CREATE_SCREEN'>();
  // noPlace is also what the place is compared with, further down, to learn whether anything was
  // entered.
  const [place, setPlace] = useState<SitePlace>(noPlace);
  const [competitor, setCompetitor] = useState<RowOf<CompetitorQuery, 'competitor'> | null>(null);
  const [openedAt, setOpenedAt] = useState<Dayjs | null>(null);
  const [description, setDescription] = useState('');
  const [photos, setPhotos] = useState(noPhotos);
  // Merges into the place held at that moment, so two changes in quick succession don't undo each
  // other.
  const change = (part: Partial<SitePlace>) => setPlace((held) => ({ ...held, ...part }));

  // found is called inside the updater, with the latest place, and gives the parts to change.
  // Working from the place of an earlier render could bring back old values.
  const openMap = useLocationPicker(place, (found) => setPlace((held) => ({ ...held, ...found(held) })), {
    opensAtOnce: true,
  });
  // Asks for one page of up to 200 competitors, without a name to search for.
  const competitors = useGraphQuery<CompetitorQuery>(competitorQuery, { limit: 200, page: 1 });
  // This tell is the news for the list that opened the form; the one from useOverlay shows a
  // message. Without resetList it does nothing.
  const create = useCompetitorStoreCreation({ tell: () => params.resetList?.() });
  const submit = useSubmit();
  const { tell } = useOverlay();
  // One entry is enough to be asked before leaving. competitor ?? openedAt is set when either of
  // them is, and a description of a single blank counts, as it isn't trimmed here.
  useConfirmLeave(
    !isSame(place, noPlace) || description !== '' || Boolean(competitor ?? openedAt) || photos.some(Boolean),
  );

  // Where the check gives nothing back, that falsy result is returned and create isn't called. An
  // empty form is first told about the address, and about the competitor once the address is
  // complete.
  function send() {
    const { province, district, ward, position } = place;
    // Street number and name are trimmed, the description is not. Without a date, opened_at is an
    // empty text; 4 March 2026 becomes '2026-03-04'.
    const content = checkAndCreateVariablesWhenCreateCompetitorStore({
      province: province?.name,
      province_id: province?.db_id,
      district: district?.name,
      district_id: district?.db_id,
      ward: ward?.name,
      ward_id: ward?.db_id,
      street_no: place.street_no.trim(),
      street_name: place.street_name.trim(),
      lat: position?.latitude,
      lng: position?.longitude,
      competitorChoose: competitor,
      description,
      opened_at: openedAt?.format('YYYY-MM-DD') ?? '',
    });
    return content && create({ content, images: uploadsOf(place, photos) });
  }

  const save = () =>
    submit({
      send,
      // goBack waits for the message to be closed, so the employee sees the result before the form
      // goes away.
      onSent: () =>
        tell({
          message: 'Tạo mới thành công',
          button: 'OK',
          onClose: goBack,
        }),
    });

  return (
    <ScreenFrame title="Cửa hàng đối thủ" guide={GUIDE_COMPETITOR_STORE}>
      <ScrollBody>
        <AreaFields isForce areas={place} onChange={change} />
        <ChoiceField
          isForce
          title="Chọn đối thủ"
          placeholder="Vui lòng chọn"
          source={listOfQuery(competitors, competitors.data?.competitor)}
          labelOf={({ name }) => name ?? ''}
          value={competitor}
          onChange={setCompetitor}
        />
        <DateField
          isForce
          title="Ngày khai trương"
          placeholder="Vui lòng chọn"
          format="YYYY-MM-DD"
          value={openedAt}
          onChange={setOpenedAt}
        />
        <AddressFields isForce address={place} onChange={change} onOpenMap={openMap} />
        <InputTitle
          isForce
          title="Mô tả"
          value={description}
          onChangeText={setDescription}
          inputProps={{ placeholder: 'Vui lòng nhập' }}
        />
        <PremisesPhotos photos={photos} onChange={setPhotos} />
      </ScrollBody>
      <FootBar>
        <Button text="Tạo" onPress={() => void save()} />
      </FootBar>
    </ScreenFrame>
  );
}
