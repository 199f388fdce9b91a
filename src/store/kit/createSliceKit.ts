/**
 * Makes the parts of an action group: prefixed type names, creators that wrap a payload, and a
 * reducer that looks up its handler by the action's type. Creators copy the payload one level
 * deep, so a call without one still yields an object.
 */
export interface ActionRecord<Payload extends object = object> {
  type: string;
  payload: Payload;
}

export type ActionCreator<Payload extends object> =
  Record<string, never> extends Payload
    ? (payload?: Payload) => ActionRecord<Payload>
    : (payload: Payload) => ActionRecord<Payload>;

export type Handler<State> = (state: State, action: ActionRecord) => State;

const NO_ACTION: ActionRecord = { type: '', payload: {} };

/** The three tools from which one group of actions and its slices are made. */
export function createSliceKit<const Prefix extends string>(prefix: Prefix) {
  return {
    defineAction: <const Name extends string>(name: Name) => `${prefix}/${name}` as const,

    createAction: <Payload extends object>(type: string, pending = false): ActionCreator<Payload> =>
      ((payload?: Payload) => ({
        type: pending ? `${type}:PENDING` : type,
        payload: { ...payload },
      })) as ActionCreator<Payload>,

    createReducer:
      <State extends object>(handlers: Record<string, Handler<State>>, initialState = {} as State) =>
      (state: State = initialState, action: ActionRecord = NO_ACTION): State => {
        // Only own keys count, or a type such as "toString" would find a method of
        // Object.prototype.
        const handle = Object.hasOwn(handlers, action.type) ? handlers[action.type] : undefined;
        // An unhandled action returns the same object, so comparisons by reference see no change.
        return handle ? handle(state, action) : state;
      },
  };
}
