// Brings what import() needs in the browser.
import 'expo'
import type * as Amplitude from '@amplitude/analytics-react-native'
import { captureException } from '../crashReporter'

type Library = typeof Amplitude

let settle: (library: Library | undefined) => void
/** Nothing, when there is no library to wait for. */
const arrival = new Promise<Library | undefined>(resolve => {
  settle = resolve
})

/** Calls on a promise are answered in their order, so nothing overtakes what was logged before the library came. */
const tell = (step: (library: Library) => void) =>
  void arrival.then(library => library && step(library)).catch(captureException)

const load = async (apiKey: string, appVersion: string) => {
  const library = await import('@amplitude/analytics-react-native')
  // Not waited for: until it is done, the library itself keeps what it is told.
  const { promise } = library.init(apiKey, undefined, {
    appVersion,
    trackingOptions: { ipAddress: false },
    // In a browser it would note the page that led here.
    attribution: { disabled: true },
  })
  promise.catch(captureException)
  return library
}

/** Without a key nothing is loaded, and events go nowhere. */
export const startAnalytics = ({ apiKey, appVersion }: { apiKey?: string; appVersion: string }) => {
  if (!apiKey) return settle(undefined)
  load(apiKey, appVersion).then(settle, error => {
    captureException(error)
    settle(undefined)
  })
}

export const logEvent = (name: string, properties?: Record<string, unknown>) =>
  tell(library => void library.logEvent(name, properties))

/** Whose events the next ones are, and what is known of that person. */
export const identifyAnalyticsUser = (userId: string, properties: Record<string, unknown>) =>
  tell(library => {
    library.setUserId(userId)
    const identify = new library.Identify()
    for (const [name, value] of Object.entries(properties)) identify.set(name, value as string)
    library.identify(identify)
  })
