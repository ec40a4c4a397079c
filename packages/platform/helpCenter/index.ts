/** By what the outside help centre knows this app. */
export interface HelpCenterSettings {
  appId?: string
  clientId?: string
  url?: string
}

let settings: HelpCenterSettings = {}

export const startHelpCenter = (given: HelpCenterSettings) => {
  settings = given
}

export const helpCenterSettings = () => settings
