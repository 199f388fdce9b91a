import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { Fab } from '@/components/buttons/Fab';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { SearchField } from '@/components/lists/SearchField';
import type { PickedImage } from '@/components/media/PickedImage';
import { useOwnStore } from '@/components/stores/useOwnStore';
import { GUIDE_PRESCRIPTION_APP } from '@/features/help/shared/guides/GUIDE_PRESCRIPTION_APP';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { PrescriptionFilterModal, type PrescriptionFilterValues } from './PrescriptionFilterModal';

interface Props {
  search: string;
  onSearch: (text: string) => void;
  /** The pause after which a typed text is searched for; with null only the search key does it. */
  searchDelay: number | null;
  filter: PrescriptionFilterValues;
  onFilter: (filter: PrescriptionFilterValues) => void;
  onClearFilter: () => void;
  /** Goes on with the photo of a new prescription. */
  onPhoto: (image: PickedImage) => void;
  /** The screen was opened to record a prescription: the camera comes at once. */
  startsWithCamera?: boolean;
  children: ReactNode;
}

/** What stands around a list of prescriptions: its search, its filter, and the way to a new one, photo first. */
export function PrescriptionListFrame({
  search,
  onSearch,
  searchDelay,
  filter,
  onFilter,
  onClearFilter,
  onPhoto,
  startsWithCamera = false,
  children,
}: Props) {
  const [isFiltering, setIsFiltering] = useState(false);
  const dispatch = useAppDispatch();
  const ownStore = useOwnStore();
  // It is recorded for this store: who has none would lose the photo.
  const takePhoto = () => ownStore() && dispatch(actions.navMyCamera({ onSelectImage: onPhoto }));

  const begin = useEffectEvent(() => {
    if (startsWithCamera) takePhoto();
  });
  useEffect(() => begin(), []);

  return (
    <ScreenFrame title="Đơn thuốc" guide={GUIDE_PRESCRIPTION_APP}>
      <SearchField
        value={search}
        onSearch={onSearch}
        delay={searchDelay}
        isFiltered={isFilterSet(filter)}
        onFilter={() => setIsFiltering(true)}
      />
      {children}
      <Fab icon="pencil" label="Tạo đơn thuốc" onPress={takePhoto} />
      {isFiltering ? (
        <PrescriptionFilterModal
          filter={filter}
          onClose={() => setIsFiltering(false)}
          onFilter={onFilter}
          onClearFilter={onClearFilter}
        />
      ) : null}
    </ScreenFrame>
  );
}
