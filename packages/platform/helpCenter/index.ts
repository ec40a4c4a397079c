/** The address of the external help centre, and the ids that identify this app there. */
export interface HelpCenterSettings {
  appId?: string
  clientId?: string
  url?: string
}

let settings: HelpCenterSettings = {}

export const startHelpCenter = (newSettings: HelpCenterSettings) => {
  settings = newSettings
}

export const helpCenterSettings = () => settings
