import { useEffect, useState } from 'react';
import {
  createOperationDescriptor,
  getRequest,
  type GraphQLTaggedNode,
  type OperationType,
} from 'relay-runtime';

import { useCutOff } from '../useCutOff';
import { environmentOf } from './graphEnvironment';

export interface GraphQuery<Data> {
  /** What is known now; stays while a reload is under way or has failed. */
  data: Data | undefined;
  isLoading: boolean;
  error: unknown;
  reload: () => void;
}

interface Options {
  /** Ask the service even if it answered the same question a moment ago. */
  force?: boolean;
  /** Wait with the question, for example until its variables are known. */
  skip?: boolean;
  /** Begin with what the answers to other screens have told already, if that is all of it. */
  knownFirst?: boolean;
}

function knownAnswer(operation: GraphQLTaggedNode, variables: object) {
  const environment = environmentOf(operation);
  const descriptor = createOperationDescriptor(getRequest(operation), variables);
  const isWhole = environment.check(descriptor).status === 'available';
  return isWhole ? environment.lookup(descriptor.fragment).data : undefined;
}

/** The answer to a query, kept current while other answers change the same records. */
export function useGraphQuery<Operation extends OperationType>(
  operation: GraphQLTaggedNode,
  variables: Operation['variables'],
  { force = false, skip = false, knownFirst = false }: Options = {},
): GraphQuery<Operation['response']> {
  interface Answer {
    question: string;
    /** Counts the reloads: the answer of an overtaken one is dropped. */
    load: number;
    data?: Operation['response'];
    error?: unknown;
    isDone: boolean;
  }

  const asked = JSON.stringify(variables);
  const question = `${getRequest(operation).params.name} ${asked}`;
  const [answer, setAnswer] = useState<Answer>(() => ({
    question,
    load: 0,
    data: knownFirst ? (knownAnswer(operation, variables) as Operation['response']) : undefined,
    isDone: false,
  }));
  const { load } = answer;

  useEffect(() => {
    if (skip) return;
    const environment = environmentOf(operation);
    const descriptor = createOperationDescriptor(
      getRequest(operation),
      JSON.parse(asked) as Operation['variables'],
      { force: force || load > 0 },
    );
    const retained = environment.retain(descriptor);
    let records: { dispose: () => void } | undefined;

    const end = (outcome: (last: Answer) => Pick<Answer, 'data' | 'error'>) =>
      setAnswer((last) => (last.load === load ? { question, load, ...outcome(last), isDone: true } : last));
    const show = (data: unknown, error?: unknown) =>
      end(() => ({ data: data as Operation['response'], error }));
    const request = environment.execute({ operation: descriptor }).subscribe({
      complete: () => {
        const snapshot = environment.lookup(descriptor.fragment);
        show(snapshot.data);
        records = environment.subscribe(snapshot, (changed) => show(changed.data));
      },
      error: (error: unknown) => {
        end((last) => ({ data: last.question === question ? last.data : undefined, error }));
        // What was known before is still shown, and so has to stay current.
        records = environment.subscribe(environment.lookup(descriptor.fragment), (changed) => {
          if (!changed.isMissingData) show(changed.data, error);
        });
      },
    });

    return () => {
      request.unsubscribe();
      records?.dispose();
      retained.dispose();
    };
  }, [operation, asked, question, force, skip, load]);

  const isCurrent = answer.question === question;
  const error = isCurrent ? answer.error : undefined;
  const reload = () =>
    setAnswer((last) => ({ ...last, load: last.load + 1, error: undefined, isDone: false }));
  useCutOff(error, reload);

  return {
    data: isCurrent ? answer.data : undefined,
    error,
    isLoading: !skip && !(isCurrent && answer.isDone),
    reload,
  };
}
