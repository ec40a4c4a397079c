import { type StoreAction } from './actions'

/** What an action changes in a slice. An action's fields are known by its creator: `Made<typeof authSuccess>`. */
type Change<State> = (action: any, state: State) => Partial<State>

export type Made<Creator extends (...given: any[]) => unknown> = ReturnType<Creator>

/** The reducer of a slice. Whatever a case doesn't name stays, and an action without a case changes nothing. */
export const slice =
  <State extends object>(initial: State, cases: Partial<Record<string, Change<State>>>) =>
  (state: State | undefined = initial, action: StoreAction): State => {
    const change = cases[action.type]
    return change ? { ...state, ...change(action, state) } : state
  }

/** The change of a plain setter: the field takes the payload. */
export const sets =
  <Field extends string>(field: Field) =>
  ({ payload }: { payload: any }) =>
    ({ [field]: payload }) as Record<Field, any>
