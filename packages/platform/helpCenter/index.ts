/** The address of the external help centre, and the ids that identify this app there. */
export interface HelpCenterSettings {
  appId?: string
  clientId?: string
  url?: string
  /** Who asks for help. */
  person?: { name: string; email: string }
}

let settings: HelpCenterSettings = {}

export const startHelpCenter = (newSettings: HelpCenterSettings) => {
  settings = newSettings
}

export const identifyHelpCenterUser = (person: HelpCenterSettings['person']) => {
  settings = { ...settings, person }
}

export const helpCenterSettings = () => settings
