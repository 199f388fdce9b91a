import { graphql } from 'relay-runtime';

import type { AddMarketingPOSMMutation } from '@/__generated__/AddMarketingPOSMMutation.graphql';
import type { AddMarketingPOSMStorePositionQRCodeMutation } from '@/__generated__/AddMarketingPOSMStorePositionQRCodeMutation.graphql';
import type { RemoveMarketingPOSMMutation } from '@/__generated__/RemoveMarketingPOSMMutation.graphql';
import type { RemoveMarketingPOSMStorePositionQRCodeMutation } from '@/__generated__/RemoveMarketingPOSMStorePositionQRCodeMutation.graphql';
import { operation } from '@/data/graphql/operation';
import type { UploadFile } from '@/platform/UploadFile';

import type { CodedPosition } from './findCodedPlace';

graphql`
  fragment ChangedPosition on MarketingPOSMStorePosition {
    db_id
    status
    store {
      db_id
      name
      code
    }
    apiPermissions
  }
`;

export interface PositionAct {
  text: string;
  notice: string;
  /** The service's name for the right to do it. */
  permission: string;
  send: (variables: { position_id: number }, photos?: readonly UploadFile[]) => Promise<object>;
  isDone: (position: CodedPosition) => boolean;
}

const hasCode = ({ status }: CodedPosition) => status === 'Đã Dán QRCode';

export const removeCode: PositionAct = {
  text: 'Gỡ qrcode',
  notice: 'Bạn đã gỡ QRCode thành công',
  permission: 'removeMarketingPOSMStorePositionQRCode',
  isDone: (position) => !hasCode(position),
  send: operation<RemoveMarketingPOSMStorePositionQRCodeMutation>(graphql`
    mutation RemoveMarketingPOSMStorePositionQRCodeMutation($position_id: Int!) {
      removeMarketingPOSMStorePositionQRCode(position_id: $position_id) {
        ...ChangedPosition @relay(mask: false)
      }
    }
  `),
};

export const addCode: PositionAct = {
  text: 'Dán qrcode',
  notice: 'Bạn đã dán QRCode thành công',
  permission: 'addMarketingPOSMStorePositionQRCode',
  isDone: hasCode,
  send: operation<AddMarketingPOSMStorePositionQRCodeMutation>(graphql`
    mutation AddMarketingPOSMStorePositionQRCodeMutation($position_id: Int!) {
      addMarketingPOSMStorePositionQRCode(position_id: $position_id) {
        ...ChangedPosition @relay(mask: false)
      }
    }
  `),
};

export const removeMaterial: PositionAct = {
  text: 'Gỡ posm',
  notice: 'Bạn đã gỡ POSM thành công',
  permission: 'removeMarketingPOSM',
  isDone: ({ marketingPOSM }) => !marketingPOSM,
  send: operation<RemoveMarketingPOSMMutation>(graphql`
    mutation RemoveMarketingPOSMMutation($position_id: Int!) {
      removeMarketingPOSM(position_id: $position_id) {
        ...ChangedPosition @relay(mask: false)
      }
    }
  `),
};

/** Takes a photo of the material in its place. */
export const addMaterial: PositionAct = {
  text: 'Dán posm',
  notice: 'Bạn đã dán POSM thành công',
  permission: 'addMarketingPOSM',
  isDone: ({ marketingPOSM }) => Boolean(marketingPOSM),
  send: operation<AddMarketingPOSMMutation>(graphql`
    mutation AddMarketingPOSMMutation($position_id: Int!) {
      addMarketingPOSM(position_id: $position_id) {
        ...ChangedPosition @relay(mask: false)
      }
    }
  `),
};

/** Material hangs only where the code does. */
export const mayAct = (position: CodedPosition, act: PositionAct) =>
  Boolean(position.apiPermissions?.includes(act.permission)) && (act !== addMaterial || hasCode(position));
