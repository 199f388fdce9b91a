import {
  execute,
  parse,
  validate,
  type GraphQLError,
  type GraphQLFieldResolver,
  type GraphQLSchema,
} from 'graphql';

import type { Call, Feature } from '../defineFeature';
import { readSchema } from '../readSchema';
import { Refusal } from '../replies';

type Source = Record<string, unknown> | undefined;

/** `errors` as the app's services write them: refused fields stand beside the message. */
function describe(error: GraphQLError) {
  const cause = error.originalError;
  if (cause && !(cause instanceof Refusal)) console.error(cause);
  const validation = cause instanceof Refusal ? cause.validation : undefined;
  return { message: validation ? 'validation' : error.message, validation, path: error.path };
}

/** Read once: whoever changes it starts the server anew. */
let theSchema: GraphQLSchema | undefined;

/** Runs the app's documents against the features' answers. */
export function createGraphql({ query, mutation, types }: Required<Feature>) {
  const schema = (theSchema ??= readSchema());

  const answerField: GraphQLFieldResolver<Source, Call> = (source, variables: object, call, info) => {
    const { parentType, fieldName } = info;
    const root = { Query: query, Mutation: mutation }[parentType.name];
    if (root) {
      const answer = root[fieldName];
      if (!answer) throw new Error(`The back end has no answer for ${parentType.name}.${fieldName}`);
      return answer(variables, call);
    }
    const answer = types[parentType.name]?.[fieldName];
    return answer ? answer(source ?? {}, variables, call) : source?.[fieldName];
  };

  return async (document: string, variables: Record<string, unknown>, call: Call) => {
    let parsed;
    try {
      parsed = parse(document);
    } catch (error) {
      return { status: 400, body: { errors: [describe(error as GraphQLError)] } };
    }
    const mistakes = validate(schema, parsed);
    if (mistakes.length > 0) return { status: 400, body: { errors: mistakes.map(describe) } };

    const { data, errors = [] } = await execute({
      schema,
      document: parsed,
      variableValues: variables,
      contextValue: call,
      fieldResolver: answerField,
    });
    const refusals = errors.map(({ originalError }) => originalError);
    const status = refusals.find((cause) => cause instanceof Refusal && cause.status === 403) ? 403 : 200;
    return { status, body: { data, ...(errors.length > 0 && { errors: errors.map(describe) }) } };
  };
}

/** The document's root fields, all null: what comes beside `errors` when nothing worked. */
export function refusedFields(document: string) {
  const [operation] = parse(document).definitions;
  if (operation?.kind !== 'OperationDefinition') return null;
  const names = operation.selectionSet.selections.map((field) =>
    field.kind === 'Field' ? (field.alias ?? field.name).value : '',
  );
  return Object.fromEntries(names.map((name) => [name, null]));
}

/** `query StoreListQuery(...)` -> `StoreListQuery` */
export const operationNameOf = (document: string) =>
  /\b(?:query|mutation)\s+(\w+)/.exec(document)?.[1] ?? 'graphql';
