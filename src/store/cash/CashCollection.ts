/** What one store took on one day, in whole đồng, and how it compares with the other systems. */
export interface RevenueDetail {
  /** "YYYY-MM-DD" */
  date: string;
  offlineRevenue: number;
  onlineRevenue: number;
  payoo: number;
  other: number;
  total?: number;
  axRevenue?: number;
  axDifference?: number;
  /** The ERP's figures are not there yet. */
  axRetrieveFailed?: boolean | number;
  payooDB?: number;
  payooDifference?: number;
  totalDifference?: number;
}

export interface CashDifference {
  date: string;
  revenue: number;
  axRevenue: number;
  axCashDelivery: number;
  axCashPas: number;
  revenueDifference: number;
}

export interface CashPartner {
  id: number;
  name: string;
}

export interface CashDriver {
  id?: number;
  name: string;
  phone: string;
  /** Of a driver whom the service does not know yet. */
  partnerId?: number;
}

/** Where the outside courier company stands with the order. */
export interface Courier {
  partner_id?: number;
  partner_name?: string;
  tracking_id?: number | string;
  is_sync?: number;
  status?: number;
}

/** How many notes of each face value, by the name of the denomination: `numOf500kNotes`. */
export type BanknoteCounts = Record<string, number>;

/** The hand-over of a store's takings to a courier. */
export interface CashCollection {
  id: number;
  store?: string;
  storeCode: string;
  storeAddress: string;
  asmId: string | null;
  asmName: string;
  employeeName?: string;
  note?: string;
  status: string;
  partner?: CashPartner | null;
  driver?: CashDriver | null;
  images?: { url: string }[] | null;
  revenueDetails: RevenueDetail[];
  revenuedenomination: { name: string; number: number }[];
  cashDifference?: CashDifference[];
  ghtk?: Courier | null;
  createdAt?: string;
  completeAt?: string | null;
  canceledAt?: string | null;
  canceledReason?: string | null;
}

type Filled = 'storeCode' | 'storeAddress' | 'asmId' | 'asmName' | 'note' | 'revenueDetails';

/** Who takes the money, and the photos of the hand-over. */
interface HandOver {
  partner?: number | null;
  driver?: CashDriver | null;
  images: { url: string }[];
}

export type NewCashCollection = Pick<CashCollection, Filled> & {
  revenuedenomination: BanknoteCounts;
} & Partial<HandOver>;

export interface CashCompletion extends HandOver {
  status: 'completed';
}

interface Days {
  /** "YYYY-MM-DD", both included. */
  gte?: string;
  lte?: string;
}

export interface CashListFilter {
  createdAt?: Days;
  revenuedAt?: Days;
  status?: string[];
  /** The store's code. */
  store?: string;
  asm_id?: string;
  /** The order's number. */
  search?: string;
}

export interface CashListPage {
  /** From 1. */
  page: number;
  limit: number;
  filter?: CashListFilter | null;
}
