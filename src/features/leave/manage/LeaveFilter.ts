import type { ManageStoreDateOffRequestQuery } from '@/__generated__/ManageStoreDateOffRequestQuery.graphql';

/** What the managers' list is narrowed to, as the service takes it. */
export type LeaveFilter = Omit<ManageStoreDateOffRequestQuery['variables'], 'page' | 'limit'>;
