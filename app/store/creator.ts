import { type ActionType } from './actionTypes'

type TypeName = (typeof ActionType)[keyof typeof ActionType]

/**
 * Makes an action creator.
 *
 *     export const alertError = creator(ActionType.ALERT_ERROR, (alert: string) => ({ alert }))
 *
 * The creator also has the `type` of its actions. So a reducer can be registered for the creator itself, and the compiler
 * knows the fields.
 */
export const creator = <Given extends unknown[] = [], Fields extends object = object>(
  type: TypeName,
  fieldsOf?: (...given: Given) => Fields,
) => Object.assign((...given: Given) => ({ ...(fieldsOf?.(...given) as Fields), type }), { type })

/** Makes the creator of an action whose only field is `payload`. */
export const setter = <Value>(type: TypeName) => creator(type, (payload: Value) => ({ payload }))
