import { useEffect, useEffectEvent, useState } from 'react';

import type { GraphQuery } from './graphql/useGraphQuery';
import { useCutOff } from './useCutOff';

interface State<Data> {
  question: string;
  /** Counts the requests: the answer of an overtaken one is dropped. */
  load: number;
  isDone: boolean;
  data?: Data;
  error?: unknown;
}

interface CallQuery<Data> extends GraphQuery<Data> {
  /** Shows what an action has answered, and asks once more for the rest of it. */
  takeOver: (data: Data) => void;
  /** Shows what was just read; where it could not be read, asks for it. */
  show: (data?: Data) => void;
}

/**
 * What a call says of one thing: the same source as `useGraphQuery` gives. `ask` may be any function that asks a
 * service, most often a REST one.
 */
export function useCallQuery<Data, Variables extends object>(
  ask: (variables: Variables) => Promise<Data>,
  variables: Variables,
): CallQuery<Data> {
  const question = JSON.stringify(variables);
  const [state, setState] = useState<State<Data>>({ question, load: 0, isDone: false });
  if (state.question !== question) setState({ question, load: state.load + 1, isDone: false });

  const { load } = state;
  const request = useEffectEvent(async () => ask(variables));
  useEffect(() => {
    let isOvertaken = false;
    const end = (outcome: Pick<State<Data>, 'data' | 'error'>) => {
      if (isOvertaken) return;
      // What was shown meanwhile is newer, and so is what was asked for just before this came.
      setState((last) => (last.isDone || last.load !== load ? last : { ...last, ...outcome, isDone: true }));
    };
    request().then(
      (data) => end({ data }),
      (error: unknown) => end({ error }),
    );
    return () => {
      isOvertaken = true;
    };
  }, [load]);

  const reload = (known?: Pick<State<Data>, 'data'>) =>
    setState((last) => ({ ...last, ...known, load: last.load + 1, isDone: false, error: undefined }));
  useCutOff(state.error, reload);

  return {
    data: state.data,
    error: state.error,
    isLoading: !state.isDone,
    reload: () => reload(),
    takeOver: (data) => reload({ data }),
    show: (data) =>
      data === undefined ? reload() : setState((last) => ({ ...last, data, error: undefined, isDone: true })),
  };
}
