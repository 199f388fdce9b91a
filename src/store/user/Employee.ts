/** How dangerous an epidemic is where a store stands. */
export interface CovidLevel {
  name: string | null;
  color: string | null;
  description: string | null;
  content: string | null;
}

/** One of those who answer for a store. */
export interface StoreManager {
  db_id?: number | null;
  name?: string | null;
  email?: string | null;
  employee_id?: string | null;
}

export interface StoreRecord {
  id?: string;
  db_id: number;
  name?: string | null;
  address?: string | null;
  ward?: string | null;
  district?: string | null;
  province?: string | null;
  code?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  status?: string | number | null;
  open_time?: string | null;
  close_time?: string | null;
  priority?: number | null;
  covidLevel?: CovidLevel | null;
  areaManagers?: readonly (StoreManager | null)[] | null;
  storeManagers?: readonly (StoreManager | null)[] | null;
}

export interface Employee {
  id: string;
  db_id: number;
  name: string;
  remain_leave: number | null;
  email: string | null;
  employee_id: string;
  avatar: string | null;
  position: string | null;
  /** Not every sign-in tells it. */
  department?: string | null;
  api_token: string | null;
  access_token: string;
  ecomerce_access_token: string;
  ecomerce_refresh_token: string;
  ecomerce_token_id: string;
  apiRoles: string[];
  queryPermissions: string[] | null;
  mutationPermissions: string[] | null;
  is_outsider: number | null;
  phone: string | null;
  identity_card: string | null;
  address: string | null;
  temp_address: string | null;
  gender: number | string | null;
  storeManagerStores: { db_id: number; code: string }[] | null;
  areaSaleManagerStores: { db_id: number; code: string }[] | null;
}
