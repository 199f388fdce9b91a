import type { ListedProduct } from '@/features/products/shared/ProductRow';

/** Goods on their way from one store to another. Two services keep such orders; this is how the app reads both. */
export interface TransferOrder {
  /** Its code: "ITRF" and digits. */
  transfer_id: string;
  /** "Created", "Shipped", "Received", or a word that the app only passes on. */
  transfer_status?: string | null;
  created_at?: string | null;
  ship_date?: string | null;
  receive_date?: string | null;
  from?: string | null;
  to?: string | null;
  history_status?: readonly TransferStep[] | null;
  details?: readonly TransferLine[] | null;
  /** The addresses of its photos. */
  images?: readonly string[] | null;
  receiving_date?: string | null;
}

interface TransferStep {
  status?: string | null;
  created_by_name?: string | null;
  created_at?: string | null;
}

export interface TransferLine {
  sku?: string | null;
  name?: string | null;
  image_url?: string | null;
  qty_shipped?: number | null;
  unit_id?: string | null;
  /** The same in a larger unit, where there is one. */
  conversion_qty_shipped?: number | null;
  conversion_unit_shipped?: string | null;
}

/** The product by which an order was found. */
export type SoughtProduct = Pick<ListedProduct, 'name' | 'erp_sku'>;

/** Whether a text is the code of a transfer order, and not of a product. */
export const isTransferCode = (text: string) => text.trim().toLowerCase().startsWith('itrf');

/** When the order came to the status that it has. */
export function getTimeStatus({ transfer_status, created_at, ship_date, receive_date }: TransferOrder) {
  if (transfer_status === 'Shipped') return ship_date;
  return transfer_status === 'Received' ? receive_date : created_at;
}

export const hasPhotos = ({ images }: TransferOrder) => Boolean(images?.length);
