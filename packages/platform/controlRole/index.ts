import { platformName } from '../name'

/** Roles that iOS doesn't know. React Native makes plain views of such elements there. */
const UNKNOWN_ON_IOS = ['checkbox', 'menuitem', 'radio', 'tab']

/**
 * Returns the role for an element that can be pressed. On iOS, roles that it doesn't know become "button", because
 * Voice Control, keyboards and switches skip plain views. Screen readers still say whether the element is checked or
 * selected.
 */
export const controlRole = <Role extends string>(role: Role) =>
  platformName === 'ios' && UNKNOWN_ON_IOS.includes(role) ? 'button' : role
