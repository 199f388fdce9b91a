/** One decoded code, as the camera reports it. Codes that hold no text come without `data`. */
export interface BarcodeRead {
  type: string;
  data?: string;
}
