import type { Employee, Role } from './world/employees';
import type { World } from './world/createWorld';

/** A photo or other file that came with a call. It is served back under `url`. */
export interface UploadedFile {
  field: string;
  /** Its place among what came under the same name: texts may stand between the files. */
  place: number;
  name: string;
  type: string;
  url: string;
}

export interface PublicCall {
  files: UploadedFile[];
  headers: Record<string, string | string[] | undefined>;
}

/** What an answer knows of its call, besides the variables. */
export interface Call extends PublicCall {
  employee: Employee;
  token: string;
  /** The names of the permissions that the employee holds. */
  permissions: string[];
  /** The name of the GraphQL document: two that ask for the same field may mean different records. */
  operation?: string;
}

/**
 * These types let an answer name the variables it expects: `({ id }: { id: string }, { employee }) => ...`.
 * (Parameters of a method may be narrower than the type says; those of a plain function may not.)
 */
type Answer<Context> = { of(variables: object, call: Context): unknown }['of'];
type FieldAnswer = { of(record: object, variables: object, call: Call): unknown }['of'];

export interface Feature {
  /** The root fields of the feature's schema. */
  query?: Record<string, Answer<Call>>;
  mutation?: Record<string, Answer<Call>>;
  /** Fields that a record doesn't simply hold, by type: `{ Store: { staff: (store) => ... } }`. */
  types?: Record<string, Record<string, FieldAnswer>>;
  /**
   * REST answers by method and path: `'PUT /maintenances/tickets/:id'`. The variables are those
   * of the path, the query string and the body, in one record.
   */
  rest?: Record<string, Answer<Call>>;
  /** The same for calls that need no sign-in. */
  publicRest?: Record<string, Answer<PublicCall>>;
  /** The named permissions that the feature asks for, and who holds them. */
  permissions?: Record<string, readonly Role[]>;
}

/** The data and answers of one feature. `answers.ts` exports it by default, and the server finds it there. */
export const defineFeature = (create: (world: World) => Feature) => create;
