import { platformName } from '../name'

/** iPhones have no such controls: for them React Native makes plain views of these. */
const UNKNOWN_TO_IPHONES = ['checkbox', 'menuitem', 'radio', 'tab']

/**
 * The role of something to press. On iPhones it may have to be a button: Voice Control, keyboards and switches pass over
 * plain views. Whether it is checked or selected is said all the same.
 */
export const controlRole = <Role extends string>(role: Role) =>
  platformName === 'ios' && UNKNOWN_TO_IPHONES.includes(role) ? 'button' : role
