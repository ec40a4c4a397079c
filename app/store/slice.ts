import { type StoreAction } from './actions'

export interface Creator<Action> {
  (...given: any[]): Action
  type: string
}

/** Refuses fields that the state doesn't have: a mistyped name would add one. */
type FieldsOf<State, Change> = { [Name in keyof Change]: Name extends keyof State ? State[Name] : never }

export type On<State> = <Action, Change extends FieldsOf<State, Change>>(
  creators: Creator<Action> | Creator<Action>[],
  change: (action: Action, state: State) => Change,
) => void

/**
 * Makes the reducer of a slice. Each change gives only the fields that it sets, or the state itself if nothing changes:
 * then, and for all other actions, the state stays the same object.
 *
 *     export const alerts = slice(initial, on => {
 *       on(alertError, ({ alert }, { errors }) => ({ errors: [...errors, alert] }))
 *     })
 */
export const slice = <State extends object>(initial: State, fill?: (on: On<State>) => void) => {
  const changes = new Map<string, (action: any, state: State) => Partial<State>>()
  fill?.((creators, change) => {
    for (const { type } of [creators].flat()) {
      if (changes.has(type)) throw new Error(`Two changes are given for ${type}`)
      changes.set(type, change)
    }
  })
  return (state: State | undefined = initial, action: StoreAction): State => {
    const change = changes.get(action.type)?.(action, state) ?? state
    return change === state ? state : { ...state, ...change }
  }
}
