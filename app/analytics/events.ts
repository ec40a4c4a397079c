import { logEvent } from '@zelto/platform/analytics'
import { AuthEvent, Interaction, URL_MAP } from './vocabulary'

// The events of Login and of every screen. Events of certain elements are in `elementEvents.ts`.

export type Properties = Record<string, unknown>

export const getScreenNameFromComponentId = (screenKey: string) => URL_MAP[screenKey] ?? screenKey

/** The properties that tell on which screen an event happened. The key is usually the screen's id. */
export const getCommonProperties = (screenKey: string, destination?: string) => ({
  screen_name: getScreenNameFromComponentId(screenKey),
  screen_path: screenKey,
  duration: -1,
  destination_path: destination,
})

const logs = (verb: string) => (element: string, properties?: Properties) =>
  logEvent(`${verb} ${element}`, properties)

export const logClickEvent = logs(Interaction.Click)
export const logViewedEvent = logs(Interaction.Viewed)
export const logCheckedOffEvent = logs(Interaction.CheckedOff)
export const logSubmittedEvent = logs(Interaction.Submitted)
export const logClosedModalEvent = logs('Closed')

export const logAuthEvent = (name: string, properties?: Properties) => logEvent(name, properties)
export const logEventLogin = (properties?: Properties) => logEvent(AuthEvent.LoggedIn, properties)
export const logEventLogOut = (properties?: Properties) => logEvent(AuthEvent.LoggedOut, properties)
export const logEventAppOpen = (properties?: Properties) => logEvent(AuthEvent.OpenedApp, properties)

export const logLaunchDarklyFlag = (type: string, status: unknown) =>
  logEvent('Feature Flag Evaluated', { product: 'Participant App Mobile', type, status })
