/*
 * Builds the routes that list and add comments for one ticket service, which supplies its path,
 * its name for tickets and the lookup of comments. The array from commentsOf is read by one route
 * and appended to by the other, so it has to be the ticket's own array: a comment pushed to a copy
 * would be lost.
 */
import type { Call } from '../../defineFeature';
import { pageFrom1, record, Refusal } from '../../replies';
import type { World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';

export interface Comment {
  author: Employee;
  content: string;
  created_at: string;
}

interface Options {
  /** Where the service is, and what it calls its tickets. */
  service: string;
  tickets: string;
  commentsOf: (ticketId: string, call: Call) => Comment[];
  /** Refuses a comment on a ticket that has come to its end. */
  checkOpen?: (ticketId: string, call: Call) => void;
}

/** What people say about the tickets of one service. */
export const commentAnswers = (
  world: World,
  { service, tickets, commentsOf, checkOpen = () => {} }: Options,
) => ({
  [`GET ${service}/comments`](
    { ticket_id, page, limit }: { ticket_id: string; page?: string; limit?: string },
    call: Call,
  ) {
    const comments = commentsOf(ticket_id, call);
    // Takes the author out and gives back only four of their fields, so the whole employee does
    // not reach the answer.
    const records = pageFrom1(comments, page, limit).map(({ author, ...comment }) => ({
      ...comment,
      created_by: author.name,
      avatar: author.avatar,
      employee_id: author.employee_id,
      department: author.position,
    }));
    // The total counts all comments of the ticket, not those on this page.
    return {
      meta: { code: 200, message: 'Success' },
      data: { records, pagination: { total_records: comments.length } },
    };
  },
  [`POST ${service}/${tickets}/:id/comments`]({ id, content }: { id: string; content?: string }, call: Call) {
    const comments = commentsOf(id, call);
    // Runs before the text is checked, so a ticket that checkOpen refuses gives that refusal even
    // for an empty comment.
    checkOpen(id, call);
    if (!content) throw new Refusal('Vui lòng nhập nội dung nhận xét');
    comments.push({ author: call.employee, content: content.trim(), created_at: world.now().format() });
    return record({ content });
  },
});
