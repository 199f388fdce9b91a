import { graphql } from 'relay-runtime';

import type { GiftGraphqlEventUserReceivingGiftQuery } from '@/__generated__/GiftGraphqlEventUserReceivingGiftQuery.graphql';
import type { GiftGraphqlVerifyUserGiftQuery } from '@/__generated__/GiftGraphqlVerifyUserGiftQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { ifLost, NoAnswerError } from '@/data/NoAnswerError';
import { fingerprint } from '@/data/once/fingerprint';
import { mayBeDone, resultOf, sendOnce } from '@/data/once/sendOnce';

const check = graphql`
  query GiftGraphqlVerifyUserGiftQuery(
    $campaignId: Int!
    $stringGift: String!
    $phoneNumber: String!
    $storeId: Int!
  ) {
    verifyUserGift(
      campaignId: $campaignId
      stringGift: $stringGift
      phoneNumber: $phoneNumber
      store_id: $storeId
    )
  }
`;

const handOver = graphql`
  mutation GiftGraphqlEventUserReceivingGiftQuery(
    $campaignId: Int!
    $stringGift: String!
    $phoneNumber: String!
    $storeId: Int!
  ) {
    eventUserReceivingGift(
      campaignId: $campaignId
      stringGift: $stringGift
      phoneNumber: $phoneNumber
      storeId: $storeId
    )
  }
`;

export type Prize = GiftGraphqlEventUserReceivingGiftQuery['variables'];

const nameOf = ({ campaignId, stringGift, phoneNumber }: Prize) =>
  `prize of campaign ${campaignId}: ${fingerprint([stringGift, phoneNumber])}`;

export const hasWonPrize = async (prize: Prize) =>
  Boolean((await runOperation<GiftGraphqlVerifyUserGiftQuery>(check, prize)).verifyUserGift);

/** Whether the answer to an earlier hand-over got lost, also before the app was started anew. */
export const mayBeHandedOver = (prize: Prize) => mayBeDone(nameOf(prize));

/** Records that the customer gets the prize. False where the service knows of none for this customer. */
export const handOverPrize = (prize: Prize) =>
  sendOnce({
    name: nameOf(prize),
    content: null,
    send: async () => {
      const answer = await runOperation<GiftGraphqlEventUserReceivingGiftQuery>(handOver, prize);
      if (answer.eventUserReceivingGift === undefined) throw new NoAnswerError();
      // Of a customer who has won nothing, the service may say nothing either.
      return Boolean(answer.eventUserReceivingGift);
    },
    // The service doesn't tell what was handed over: whoever stands at the counter is asked before it is sent again.
    findDone: () => Promise.resolve(null),
  }).then(
    resultOf,
    ifLost(
      'Mất kết nối nên chưa rõ việc trao quà đã được ghi nhận hay chưa. Vui lòng kiểm tra lại trước khi đổi quà lần nữa.',
    ),
  );
