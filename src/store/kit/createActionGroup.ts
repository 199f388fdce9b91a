import { createSliceKit, type ActionCreator, type ActionRecord, type Handler } from './createSliceKit';

type NoPayload = Record<string, never>;
export type Entry = readonly [typeName: string, payload?: () => object];
type PayloadOf<E extends Entry> = E extends readonly [string, () => infer P extends object] ? P : NoPayload;

type PayloadsByType<Entries extends Record<string, Entry>> = {
  [Name in keyof Entries as Entries[Name][0]]: PayloadOf<Entries[Name]>;
};

/** Marks in a group's table what an action carries: `saveUser: ['SAVE_USER', payload<SignedInUser>]`. */
export const payload = <Payload extends object>() => ({}) as Payload;

/**
 * One group of actions, written as a table: creator name, type name, payload.
 * `typesWithoutCreator` are types that the group only listens to.
 */
export function createActionGroup<
  const Prefix extends string,
  const Entries extends Record<string, Entry>,
  const Others extends readonly string[] = [],
>(prefix: Prefix, entries: Entries, typesWithoutCreator?: Others) {
  type Payloads = PayloadsByType<Entries>;
  type TypeName = (keyof Payloads & string) | Others[number];

  const sliceKit = createSliceKit(prefix);
  const typeNames = [...Object.values(entries).map(([name]) => name), ...(typesWithoutCreator ?? [])];

  const actionTypes = Object.fromEntries(typeNames.map((name) => [name, sliceKit.defineAction(name)])) as {
    [Name in TypeName]: `${Prefix}/${Name}`;
  };

  const actions = Object.fromEntries(
    Object.entries(entries).map(([creator, [name]]) => [
      creator,
      sliceKit.createAction(sliceKit.defineAction(name)),
    ]),
  ) as { [Name in keyof Entries]: ActionCreator<PayloadOf<Entries[Name]>> };

  /** A slice of this group: its initial state, and what each action makes of it. */
  function createSlice<State extends object>(
    initialState: State,
    handlers: {
      [Name in TypeName]?: (
        state: State,
        payload: Name extends keyof Payloads ? Payloads[Name] : object,
      ) => State;
    },
  ): (state: State | undefined, action?: ActionRecord) => State {
    const byType = Object.fromEntries(
      Object.entries<((state: State, payload: never) => State) | undefined>(handlers).map(
        ([name, handle]) => [
          sliceKit.defineAction(name),
          ((state, action) => handle?.(state, action.payload as never) ?? state) satisfies Handler<State>,
        ],
      ),
    );
    return sliceKit.createReducer(byType, initialState);
  }

  return { actionTypes, actions, sliceKit, createSlice };
}
