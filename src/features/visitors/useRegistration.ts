import { graphql } from 'relay-runtime';

import type { CreateVisitorMutation } from '@/__generated__/CreateVisitorMutation.graphql';
import type { VisitorsQuery } from '@/__generated__/VisitorsQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { isAbout } from '@/data/once/isAbout';
import { isSame } from '@/data/once/isSame';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { UploadFile } from '@/platform/UploadFile';

import { visitorNews, visitorsQuery, type Visitor } from './visitors';

const mutation = graphql`
  mutation CreateVisitorMutation(
    $name: String!
    $checked_in_time: String!
    $company: String
    $contact_person: String!
    $place: Int!
    $instrument_name: String
    $identity_number: String
  ) {
    createVisitorMutation(
      name: $name
      checked_in_time: $checked_in_time
      company: $company
      contact_person: $contact_person
      place: $place
      instrument_name: $instrument_name
      identity_number: $identity_number
    ) {
      db_id
    }
  }
`;

interface Registration {
  visitor: CreateVisitorMutation['variables'];
  /** False where the visitor came while the form was filled in. */
  isTimeChosen: boolean;
  photos: readonly UploadFile[];
}

type Registered = Pick<Visitor, 'db_id'> & Partial<Visitor>;

/** Registers a visitor, once, however often the form is sent. */
export const useRegistration = () =>
  useCreateOnce<Registration, Registered>({
    // The phone remembers this name as long as the answer is missing, so it names nobody.
    name: 'visitor',
    what: 'lượt đăng ký',
    idOf: ({ db_id }) => db_id,
    loadPage: async (place, { visitor }) => {
      const [day] = visitor.checked_in_time.split(' ');
      const answer = await runOperation<VisitorsQuery>(visitorsQuery, {
        ...place,
        checked_in_time_greater_than_equal: `${day} 00:00`,
        checked_in_time_less_than_equal: `${day} 23:59`,
      });
      return answer.visitorQuery ?? [];
    },
    saidOf: ({ visitor: { checked_in_time, ...visitor }, isTimeChosen, photos }) => ({
      visitor,
      photos,
      time: isTimeChosen ? checked_in_time : null,
    }),
    // Who has left comes anew. The list names the place in words.
    isOwn: (registered, { visitor: { place: _, checked_in_time, ...visitor }, isTimeChosen }) =>
      !registered.checked_out_time &&
      (isTimeChosen ? isSame : isAbout)(registered.checked_in_time, checked_in_time) &&
      agrees(registered, visitor),
    send: async ({ visitor, photos }) =>
      (await runOperation<CreateVisitorMutation>(mutation, visitor, photos)).createVisitorMutation,
    news: visitorNews,
  });
