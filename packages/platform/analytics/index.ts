// Sends events about the use of the app to Amplitude.

// In browsers, `import()` loads a separate bundle with a function that Expo has to install
// (expo/src/async-require/index.ts).
import 'expo'
import type * as Amplitude from '@amplitude/analytics-react-native'
import { captureException } from '../crashReporter'

type Library = typeof Amplitude

let resolveLibrary: (library: Library | undefined | Promise<Library | undefined>) => void
/** Pending until `startAnalytics` is called. Resolves to undefined if no events can be sent. */
const libraryLoaded = new Promise<Library | undefined>(resolve => {
  resolveLibrary = resolve
})

/** Calls of this function run in their order, also those made before the library was loaded. */
const withLibrary = (call: (library: Library) => void) =>
  void libraryLoaded.then(library => library && call(library)).catch(captureException)

const loadLibrary = async (apiKey: string, appVersion: string) => {
  try {
    const library = await import('@amplitude/analytics-react-native')
    const initialization = library.init(apiKey, undefined, {
      appVersion,
      // Whatever stays the same on this phone would join the events of two people who use it.
      trackingOptions: { ipAddress: false, adid: false, idfv: false, appSetId: false, carrier: false },
      // In browsers, the library would record the page that has linked to the app.
      attribution: { disabled: true },
    })
    // Not awaited: the library itself queues events until it is initialized.
    initialization.promise.catch(captureException)
    return library
  } catch (error) {
    captureException(error)
    return undefined
  }
}

/** Starts sending events, beginning with those logged before. Without an API key they are dropped. */
export const startAnalytics = ({ apiKey, appVersion }: { apiKey?: string; appVersion: string }) =>
  resolveLibrary(apiKey ? loadLibrary(apiKey, appVersion) : undefined)

/**
 * The user and device to send with an event. Without them the library would add the user later, when it processes the
 * event: an event right before a logout could then belong to the next person.
 *
 * Before a login there is no user to send. If somebody logs in before the library processes the event, the library adds that
 * person. They have most likely caused the event, too.
 */
const currentOwner = ({ getUserId, getDeviceId }: Library) => {
  const user_id = getUserId()
  return user_id ? { user_id, device_id: getDeviceId() } : undefined
}

/** Sends an event that belongs to the current user. */
export const logEvent = (name: string, properties?: Record<string, unknown>) =>
  withLibrary(library => void library.logEvent(name, properties, currentOwner(library)))

/** Sets the user, and their properties, for all following events. */
export const identifyAnalyticsUser = (userId: string, properties: Record<string, unknown>) =>
  withLibrary(library => {
    library.setUserId(userId)
    const identify = new library.Identify()
    for (const [name, value] of Object.entries(properties)) identify.set(name, value as string)
    library.identify(identify, currentOwner(library))
  })

/** To be called at a logout: the following events belong to nobody, and to a new session. */
export const forgetAnalyticsUser = () =>
  withLibrary(library => {
    library.reset()
    // The library's `setSessionId` would begin a session that never ends. So a plugin changes the number, because only plugins get
    // the library's settings. The events are counted anew, too.
    const sessionId = Date.now()
    library.add({
      name: `session ${sessionId}`,
      setup: async settings => void Object.assign(settings, { sessionId, lastEventId: 0 }),
    })
  })
