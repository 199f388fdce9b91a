import type { Oddities } from '../awkward/createOddities';
import { currentCall } from '../awkward/currentCall';
import { tellRest } from '../awkward/tellRest';
import type { Call } from '../defineFeature';
import { record, Refusal, Reply } from '../replies';
import type { World } from '../world/createWorld';
import { createGraphql, isMutation, operationNameOf, refusedFields } from './createGraphql';
import { createRest } from './createRest';
import { loadFeatures } from './loadFeatures';
import type { ReceivedCall } from './readCall';
import { refusalBody } from './sendAnswer';

export interface Answer {
  status?: number;
  body: unknown;
}

export interface Question {
  /** What the call is known by: its operation's name, or its method and path. */
  name: string;
  variables: Record<string, unknown>;
  answer: () => Promise<Answer>;
  /** Whether the call changes something. */
  isChange: boolean;
  /** The service's refusal, without doing anything. */
  refusal: () => Answer;
  /** An answer that says nothing, neither of a success nor of a failure. */
  nothing: () => Answer;
}

const graphqlPaths = ['/graphql', '/pog/graphql', '/cash-collection'];

const busy = refusalBody(400, 'Hệ thống đang bận, vui lòng thử lại sau');

/** A multipart call carries its variables as text. */
const variablesOf = (value: unknown) =>
  (typeof value === 'string' ? JSON.parse(value) : (value ?? {})) as Record<string, unknown>;

/** Everything that the features answer, behind one door; with oddities, it is an awkward service's. */
export function createAnswers(world: World, oddities?: Oddities) {
  const features = loadFeatures(world);
  const runGraphql = createGraphql(features);
  const findPublicRest = createRest(features.publicRest);
  const findRest = createRest(features.rest);

  function signedInCall(received: ReceivedCall): Call {
    const employee = world.sessions.employeeOf(received.token);
    if (!employee) throw new Refusal('Phiên làm việc hết hạn', 401);
    const permissions = Object.entries(features.permissions)
      .filter(([, holders]) => holders.includes(employee.role))
      .map(([name]) => name);
    return { ...received, employee, permissions };
  }

  /** Does the work with the variables as they are meant. */
  function hear(
    variables: Record<string, unknown>,
    isChange: boolean,
    work: (heard: Record<string, unknown>) => Answer | Promise<Answer>,
  ) {
    const run = async () => work(oddities?.hear(variables, isChange) ?? variables);
    return orRefusal(oddities ? () => currentCall.run({ oddities, isChange }, run) : run);
  }

  /** What the call asks for; undefined when no feature answers its path. */
  return function find(received: ReceivedCall): Question | undefined {
    const { method, path, fields } = received;
    if (method === 'POST' && graphqlPaths.includes(path)) {
      const document = String(fields.query);
      const variables = variablesOf(fields.variables);
      const isChange = isMutation(document);
      const operation = operationNameOf(document);
      return {
        name: operation,
        variables,
        isChange,
        answer: () =>
          hear(variables, isChange, (heard) =>
            runGraphql(document, heard, { ...signedInCall(received), operation }),
          ),
        refusal: () => ({ body: { ...busy, data: refusedFields(document) } }),
        nothing: () => ({ body: { data: refusedFields(document) } }),
      };
    }
    const open = findPublicRest(method, path);
    const route = open ?? findRest(method, path);
    if (!route) return undefined;
    const variables = { ...fields, ...route.variables };
    const isChange = !open && method !== 'GET';
    return {
      name: route.name,
      variables,
      isChange,
      answer: () =>
        open
          ? orRefusal(async () => ({ body: await open.answer(variables, received) }))
          : hear(variables, isChange, async (heard) => {
              const body = await route.answer(heard, signedInCall(received));
              return {
                body: oddities && !(body instanceof Reply) ? tellRest(oddities, body, isChange) : body,
              };
            }),
      refusal: () => ({ status: 400, body: busy }),
      nothing: () => ({ body: record(null) }),
    };
  };
}

async function orRefusal(work: () => Promise<Answer>): Promise<Answer> {
  try {
    return await work();
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { status: error.status, body: refusalBody(error.status, error.message) };
  }
}
