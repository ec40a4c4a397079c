import { logEvent } from '@zelto/platform/analytics'
import { AuthEvent, Interaction, URL_MAP } from './vocabulary'

type Properties = Record<string, unknown>

/** The properties that tell on which screen an event happened. The key is usually the screen's id. */
export const getCommonProperties = (screenKey: string, destination?: string) => ({
  screen_name: URL_MAP[screenKey] ?? screenKey,
  screen_path: screenKey,
  duration: -1,
  destination_path: destination,
})

const logs = (verb: Interaction) => (element: string, properties?: Properties) =>
  logEvent(`${verb} ${element}`, properties)

export const logClickEvent = logs(Interaction.Click)
export const logViewedEvent = logs(Interaction.Viewed)

export const logAuthEvent = (name: string, properties?: Properties) => logEvent(name, properties)
export const logEventLogin = (properties?: Properties) => logEvent(AuthEvent.LoggedIn, properties)

export const logLaunchDarklyFlag = (type: string, status: unknown) =>
  logEvent('Feature Flag Evaluated', { product: 'Participant App Mobile', type, status })
