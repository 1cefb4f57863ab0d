import type { UnknownAction } from 'redux';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each handler names the fields of its own action
type Handlers<State> = Record<string, (state: State, action: any) => State>;

/** A slice's reducer from a table of handlers by action type; LOGOUT brings back the initial state. */
export function mappedReducer<State>(initialState: State, handlers: Handlers<State>) {
  const table: Handlers<State> = {
    LOGOUT: () => (initialState === null ? initialState : { ...initialState }),
    ...handlers,
  };
  return (state: State | undefined, action: UnknownAction): State => {
    const current = state === undefined ? initialState : state;
    const handler = Object.hasOwn(table, action.type) ? table[action.type] : undefined;
    return handler ? handler(current, action) : current;
  };
}
