import { type StoreAction } from './actions'

/** A function that creates actions of one type (`creator`). */
export interface Creator<Action> {
  (...given: any[]): Action
  type: string
}

/**
 * Some fields of the state. Unlike with `Partial<State>`, the compiler also finds a mistyped name, which would add a field: a
 * field that the state lacks has the type `never`, so no value fits.
 */
type FieldsOf<State, Fields> = { [Name in keyof Fields]: Name extends keyof State ? State[Name] : never }

export type MergeOn<State> = <Action, Fields extends FieldsOf<State, Fields>>(
  creators: Creator<Action> | Creator<Action>[],
  getChangedFields: (action: Action, state: State) => Fields,
) => void

/**
 * Creates the reducer for a part of the store. `mergeOn` says which fields an action changes. They are merged into the state,
 * so all other fields stay.
 *
 *     export const alerts = createReducer(initial, mergeOn => {
 *       mergeOn(alertError, ({ alert }, { errors }) => ({ errors: [...errors, alert] }))
 *     })
 *
 * A function that returns the state itself changes nothing: components that read this state don't render again.
 */
export const createReducer = <State extends object>(
  initial: State,
  register?: (mergeOn: MergeOn<State>) => void,
) => {
  const changes = new Map<string, (action: any, state: State) => Partial<State>>()
  register?.((creators, getChangedFields) => {
    for (const { type } of [creators].flat()) {
      if (changes.has(type)) throw new Error(`Two changes are given for ${type}`)
      changes.set(type, getChangedFields)
    }
  })

  return (state: State | undefined = initial, action: StoreAction): State => {
    const changedFields = changes.get(action.type)?.(action, state) ?? state
    return changedFields === state ? state : { ...state, ...changedFields }
  }
}
