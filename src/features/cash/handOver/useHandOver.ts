import { useRef, useState } from 'react';

import { useCallQuery } from '@/data/useCallQuery';
import type { CashDriver, CashPartner, Courier } from '@/store/cash/CashCollection';

import { CheckStoreNeedInterate } from '../cashCalls';
import type { HandOverDraft } from './HandOverDraft';

interface Options {
  storeCode: string;
  /** Where the courier company stands with the order. */
  ghtk?: Courier | null;
  start: HandOverDraft;
  onChange?: (draft: HandOverDraft) => void;
}

/** The company has the order: with 0 for its number, it hasn't. */
const courierOf = (ghtk?: Courier | null): CashPartner | null =>
  ghtk?.partner_id != null && ghtk.tracking_id !== 0
    ? { id: ghtk.partner_id, name: ghtk.partner_name ?? '' }
    : null;

/** Who takes a store's money: its fixed courier partner where it has one, else the partner that is chosen. */
export function useHandOver({ storeCode, ghtk, start, onChange }: Options) {
  /** What was never touched follows the order, which others may change meanwhile. */
  const [edits, setEdits] = useState<Partial<HandOverDraft>>({});
  /** A photo may arrive at the service after its screen has closed. */
  const latest = useRef(edits);
  const draft = { ...start, ...edits };
  const storePartner = useCallQuery(CheckStoreNeedInterate, { store_id: storeCode });
  const courier = courierOf(ghtk);
  const partner = courier ?? draft.partner ?? storePartner.data ?? null;
  const partnerId = partner?.id;
  const driver = draft.driver?.partnerId === partnerId ? draft.driver : null;

  function change(edit: (held: HandOverDraft) => Partial<HandOverDraft>) {
    latest.current = { ...latest.current, ...edit({ ...start, ...latest.current }) };
    setEdits(latest.current);
    onChange?.({ ...start, ...latest.current });
  }

  return {
    /** Whether leaving would lose something. */
    isEdited:
      draft.photos.length > 0 ||
      draft.partner?.id !== start.partner?.id ||
      draft.driver?.phone !== start.driver?.phone,
    storePartner,
    isFixed: Boolean(courier ?? storePartner.data),
    partner,
    driver,
    photos: draft.photos,
    choosePartner: (chosen: CashPartner) =>
      change(() => ({ partner: chosen, ...(chosen.id !== partnerId && { driver: null }) })),
    chooseDriver: (chosen: CashDriver) => change(() => ({ driver: { ...chosen, partnerId } })),
    changePhotos: (next: (held: HandOverDraft['photos']) => HandOverDraft['photos']) =>
      change(({ photos }) => ({ photos: next(photos) })),
  };
}

export type HandOver = ReturnType<typeof useHandOver>;

/** The same for the service. */
export const handOverInput = ({ partner, driver }: HandOver, photos: readonly string[]) => ({
  partner: partner?.id ?? null,
  driver: driver && { id: driver.id, name: driver.name, phone: driver.phone },
  images: photos.map((url) => ({ url })),
});
