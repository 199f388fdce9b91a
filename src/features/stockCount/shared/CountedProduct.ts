/** A product as the screens of a count draw it, whichever service it comes from. */
export interface CountedProduct {
  readonly name?: string | null;
  readonly erp_sku?: string | null;
  readonly images?: readonly string[] | null;
  /** Its grade, up to three stars. */
  readonly erp_star?: number | null;
}

/** How a status is said, and its colour. */
export interface StatusLook {
  text: string;
  color: string;
}
