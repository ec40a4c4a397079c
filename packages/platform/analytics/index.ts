// In the browser, import() needs this.
import 'expo'
import type * as Amplitude from '@amplitude/analytics-react-native'
import { captureException } from '../crashReporter'

type Library = typeof Amplitude

let resolveLibrary: (library: Library | undefined) => void
/** Resolves to undefined if there is no API key or the library could not be loaded. */
const libraryLoaded = new Promise<Library | undefined>(resolve => {
  resolveLibrary = resolve
})

/** Callbacks of a promise run in order, so events logged before the library was loaded are sent first. */
const withLibrary = (call: (library: Library) => void) =>
  void libraryLoaded.then(library => library && call(library)).catch(captureException)

const loadLibrary = async (apiKey: string, appVersion: string) => {
  const library = await import('@amplitude/analytics-react-native')
  // Not awaited: the library itself queues events until it is initialized.
  const { promise } = library.init(apiKey, undefined, {
    appVersion,
    trackingOptions: { ipAddress: false, adid: false },
    // In a browser it would record the referring page.
    attribution: { disabled: true },
  })
  promise.catch(captureException)
  return library
}

/** Without an API key the library is not loaded, and events are dropped. */
export const startAnalytics = ({ apiKey, appVersion }: { apiKey?: string; appVersion: string }) => {
  if (!apiKey) return resolveLibrary(undefined)
  loadLibrary(apiKey, appVersion).then(resolveLibrary, error => {
    captureException(error)
    resolveLibrary(undefined)
  })
}

/**
 * The library asks who an event belongs to only when it is that event's turn. "Logged out" would count for the next person.
 * While there is no user that is right: they may just be logging in.
 */
const ownerOf = ({ getUserId, getDeviceId }: Library) => {
  const user_id = getUserId()
  return user_id ? { user_id, device_id: getDeviceId() } : undefined
}

export const logEvent = (name: string, properties?: Record<string, unknown>) =>
  withLibrary(library => void library.logEvent(name, properties, ownerOf(library)))

/** Sets the user, and their properties, for all following events. */
export const identifyAnalyticsUser = (userId: string, properties: Record<string, unknown>) =>
  withLibrary(library => {
    library.setUserId(userId)
    const identify = new library.Identify()
    for (const [name, value] of Object.entries(properties)) identify.set(name, value as string)
    library.identify(identify, ownerOf(library))
  })

/** All following events belong to somebody unknown. */
export const forgetAnalyticsUser = () => withLibrary(library => library.reset())
