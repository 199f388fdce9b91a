export interface Tote {
  readonly tote_id: string;
  readonly type?: string | null;
  readonly from_location?: string | null;
  readonly to_location?: string | null;
  readonly seal_number?: string | null;
}

export interface ToteSummary {
  readonly type_s_quantity?: number | null;
  readonly type_l_quantity?: number | null;
  readonly type_c_quantity?: number | null;
  readonly total_quantity?: number | null;
  readonly totes?: readonly Tote[] | null;
  /** Where a transporter brings them. */
  readonly to_store?: { readonly id: string } | null;
  /** "scan_out": the store gives them back. */
  readonly type_view?: string;
}

export interface ToteInfoParams {
  data: ToteSummary;
  /** Names the delivery that a notification told of. */
  notify_action_id?: string;
  /** The plate of the driver who takes them back; empty where it is typed here. */
  driverCode?: string;
}
