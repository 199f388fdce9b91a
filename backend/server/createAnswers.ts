import type { Call } from '../defineFeature';
import { Refusal } from '../replies';
import type { World } from '../world/createWorld';
import { createGraphql, operationNameOf, refusedFields } from './createGraphql';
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
  /** The service's refusal, without doing anything. */
  refusal: () => Answer;
}

const graphqlPaths = ['/graphql', '/pog/graphql', '/cash-collection'];

const busy = refusalBody(400, 'Hệ thống đang bận, vui lòng thử lại sau');

/** A multipart call carries its variables as text. */
const variablesOf = (value: unknown) =>
  (typeof value === 'string' ? JSON.parse(value) : (value ?? {})) as Record<string, unknown>;

/** Everything that the features answer, behind one door. */
export function createAnswers(world: World) {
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

  /** What the call asks for; undefined when no feature answers its path. */
  return function find(received: ReceivedCall): Question | undefined {
    const { method, path, fields } = received;
    if (method === 'POST' && graphqlPaths.includes(path)) {
      const document = String(fields.query);
      const variables = variablesOf(fields.variables);
      return {
        name: operationNameOf(document),
        variables,
        answer: () => orRefusal(() => runGraphql(document, variables, signedInCall(received))),
        refusal: () => ({ body: { ...busy, data: refusedFields(document) } }),
      };
    }
    const open = findPublicRest(method, path);
    const route = open ?? findRest(method, path);
    if (!route) return undefined;
    const variables = { ...fields, ...route.variables };
    return {
      name: route.name,
      variables,
      answer: () =>
        orRefusal(async () => ({
          body: await (open
            ? open.answer(variables, received)
            : route.answer(variables, signedInCall(received))),
        })),
      refusal: () => ({ status: 400, body: busy }),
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
