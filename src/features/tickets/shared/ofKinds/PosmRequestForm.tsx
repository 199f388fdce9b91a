import type { StoreRecord } from '@/store/user/Employee';

import { TicketForm } from '../../form/TicketForm';
import { maintenance } from '../../kinds/maintenance';

/** Who looks after advertising material, by its number among the departments of repair requests. */
const MARKETING = { db_id: 3, name: 'Marketing' };

interface Props {
  position: string;
  /** The one that the place belongs to. */
  store?: StoreRecord | null;
}

/** Asks for the repair of a place where advertising material hangs. */
export const PosmRequestForm = ({ position, store }: Props) => (
  <TicketForm kind={maintenance} posm={{ position, store, category: MARKETING }} />
);
