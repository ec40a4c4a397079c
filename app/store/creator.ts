import { type ActionType } from './actionTypes'

type TypeName = (typeof ActionType)[keyof typeof ActionType]

/**
 * Makes an action creator.
 *
 *     export const alertError = creator(ActionType.ALERT_ERROR, (alert: string) => ({ alert }))
 *
 * It also has the action's `type`, so that a slice can name the creator and the compiler knows the fields.
 */
export const creator = <Given extends unknown[] = [], Fields extends object = object>(
  type: TypeName,
  fieldsOf?: (...given: Given) => Fields,
) => Object.assign((...given: Given) => ({ ...(fieldsOf?.(...given) as Fields), type }), { type })

/** The creator of an action that carries one value as its payload. */
export const setter = <Value>(type: TypeName) => creator(type, (payload: Value) => ({ payload }))
