import type { HelpCenterSettings, HelpSeeker } from './types'

let helpSeeker: HelpSeeker | undefined

/** Does nothing: browsers have no module to start. */
export const startHelpCenter = (_settings: HelpCenterSettings) => {}

export const identifyHelpCenterUser = (person?: HelpSeeker) => {
  helpSeeker = person
}

export const helpCenterUser = () => helpSeeker
