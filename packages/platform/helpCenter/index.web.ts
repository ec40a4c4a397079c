import type { HelpCenterSettings, HelpCenterUser } from './types'

let currentUser: HelpCenterUser | undefined

/** Does nothing: browsers have no module to start. */
export const startHelpCenter = (_settings: HelpCenterSettings) => {}

/** Sets the person in whose name tickets are sent. Call it without one after a logout. */
export const identifyHelpCenterUser = (user?: HelpCenterUser) => {
  currentUser = user
}

export const helpCenterUser = () => currentUser
