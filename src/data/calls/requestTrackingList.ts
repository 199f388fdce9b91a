import { gatewayClient } from '../rest/clients';

/** One page, from 1, of the racks that a store reports. */
export const requestTrackingList = ({ page, limit }: { page: number; limit: number }) =>
  gatewayClient.get({ query: '/api/v1/rack-tracking', variables: { page, size: limit } });
