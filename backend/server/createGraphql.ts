import {
  execute,
  getNamedType,
  getNullableType,
  GraphQLFloat,
  isListType,
  isNonNullType,
  parse,
  validate,
  type GraphQLError,
  type GraphQLFieldResolver,
  type GraphQLResolveInfo,
  type GraphQLSchema,
} from 'graphql';

import { currentCall } from '../awkward/currentCall';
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

/** What an awkward service gives of a field: all that the schema allows. */
function tellOddly(source: Source, value: unknown, { returnType, fieldName }: GraphQLResolveInfo) {
  const call = currentCall.getStore();
  if (!call) return value;
  const { oddities, isChange } = call;
  const told = source
    ? oddities.tell(source, fieldName, value, {
        mayBeNull: !isNonNullType(returnType),
        mayBeBroken: getNamedType(returnType) === GraphQLFloat,
        isChange,
      })
    : value;
  const list = getNullableType(returnType);
  return Array.isArray(told) && isListType(list) && !isNonNullType(list.ofType)
    ? oddities.leaveGaps(told)
    : told;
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
      return tellOddly(undefined, answer(variables, call), info);
    }
    const answer = types[parentType.name]?.[fieldName];
    const value = answer ? answer(source ?? {}, variables, call) : source?.[fieldName];
    return tellOddly(source, value, info);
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

export const isMutation = (document: string) => /^\s*mutation\b/m.test(document);

/** `query StoreListQuery(...)` -> `StoreListQuery` */
export const operationNameOf = (document: string) =>
  /\b(?:query|mutation)\s+(\w+)/.exec(document)?.[1] ?? 'graphql';
