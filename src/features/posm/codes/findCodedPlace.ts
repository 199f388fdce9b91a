import { graphql } from 'relay-runtime';

import type { MarketingPOSMQRCodeQuery } from '@/__generated__/MarketingPOSMQRCodeQuery.graphql';
import { operation } from '@/data/graphql/operation';
import { NoAnswerError } from '@/data/NoAnswerError';
import { messageOf, ServiceError } from '@/data/ServiceError';

import type { FindPlace } from '../scan/useScannedPlace';

graphql`
  fragment MaterialFields on MarketingPOSM {
    name
    vn_name
    images
    start_time
    end_time
    description
    width
    height
  }
`;

const ask = operation<MarketingPOSMQRCodeQuery>(graphql`
  query MarketingPOSMQRCodeQuery($qrcode: String!, $store_id: Int!) {
    marketingPOSMQRCode(qrcode: $qrcode, store_id: $store_id) {
      screen
      position {
        db_id
        code
        vn_position_code
        status
        posm_status
        width
        height
        description
        position_description
        images
        apiPermissions
        marketingPOSM {
          ...MaterialFields @relay(mask: false)
        }
        latestMarketingPOSM {
          ...MaterialFields @relay(mask: false)
        }
        marketingPOSMTracking {
          images
          user {
            employee_id
            name
          }
          created_at
        }
      }
    }
  }
`);

type Found = NonNullable<MarketingPOSMQRCodeQuery['response']['marketingPOSMQRCode']>;

/** A place as the main service keeps it. */
export type CodedPosition = NonNullable<Found['position']>;

export interface CodedPlace {
  screen?: string | null;
  position: CodedPosition;
}

export type Material = NonNullable<CodedPosition['marketingPOSM']>;

/** What is to hang at a place next, or else what hangs there. */
export const materialOf = ({ latestMarketingPOSM, marketingPOSM }: CodedPosition) =>
  latestMarketingPOSM ?? marketingPOSM;

/** Finds a place of the main service. Codes are in small letters there, unlike at the POSM service. */
export const findCodedPlace: FindPlace<CodedPlace> = async (store_id, code) => {
  const { marketingPOSMQRCode: found } = await ask({ qrcode: code.toLowerCase(), store_id });
  return found?.position ? { screen: found.screen, position: found.position } : null;
};

/** The same for scanners: a refusal also says what was asked for. */
export const scanCodedPlace: FindPlace<CodedPlace> = (store_id, code) =>
  findCodedPlace(store_id, code).catch((error: unknown) => {
    if (!(error instanceof ServiceError) || error instanceof NoAnswerError) throw error;
    throw new ServiceError(
      `Api lỗi: ${messageOf(error, '')}với sku: ${code.toLowerCase()} và store_id: ${store_id}`,
    );
  });
