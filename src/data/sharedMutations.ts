import { graphql } from 'relay-runtime';

import type { markAsReadFaqMutation } from '@/__generated__/markAsReadFaqMutation.graphql';
import type { NotificationMarkReadMutation } from '@/__generated__/NotificationMarkReadMutation.graphql';

import { markReadMutation } from './calls/notifications';
import { operation } from './graphql/operation';

/** Changes that the features make under one name. A feature's own join them when it is built. */
export const sharedMutations = {
  NotificationMarkReadMutation: operation<NotificationMarkReadMutation>(markReadMutation),

  markAsReadFaqMutation: operation<markAsReadFaqMutation>(graphql`
    mutation markAsReadFaqMutation($faq_code: String!, $content: String!, $title: String!) {
      markAsReadFaq(faq_code: $faq_code, content: $content, title: $title)
    }
  `),
};
