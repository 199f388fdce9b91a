import { TicketForm } from '../../form/TicketForm';
import { maintenance } from '../../kinds/maintenance';

/** Who looks after advertising material, by its number among the departments of repair requests. */
const MARKETING = { db_id: 3, name: 'Marketing' };

/** Asks for the repair of a place where advertising material hangs. */
export const PosmRequestForm = ({ position }: { position: string }) => (
  <TicketForm kind={maintenance} posm={{ position, category: MARKETING }} />
);
