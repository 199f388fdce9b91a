export interface RestRequest {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  baseAddress: string;
  path: string;
}

/** How a service answered; without `status` it did not answer at all. */
export interface RestAnswer {
  status?: number;
  data?: unknown;
  /** The phone had no network, so nothing left it. */
  isUnsent?: boolean;
  request: RestRequest;
}
