import type { ReactNativeOptions } from '@sentry/react-native'
import { redactEvent, redactTexts } from './redactReport'
import { captureException } from './reports'
import { summarizeRequestError } from './summarizeRequestError'
import type { CrashReporterSettings } from './types'

/** Keeps secrets in addresses, and what servers have answered about a patient, out of everything that Sentry sends. */
const privacyOptions: ReactNativeOptions = {
  sendDefaultPii: false,
  beforeBreadcrumb: ({ data, ...breadcrumb }) => {
    // The message of a console breadcrumb already contains the arguments.
    const isFromConsole = breadcrumb.category === 'console'
    return redactTexts({ ...breadcrumb, data: isFromConsole ? undefined : data })
  },
  beforeSend: (event, { originalException }) => {
    if (!summarizeRequestError(originalException)) return redactEvent(event)
    // Sentry itself has caught this error, which contains the response of a server. `captureException` reports a new
    // error without the response, and that one may be sent.
    captureException(originalException)
    return null
  },
  beforeSendTransaction: redactEvent,
}

/**
 * For Sentry's native code, which sends native crashes without calling `beforeSend`: it must not record the addresses of
 * requests. The types of the library don't have this option.
 */
const nativeOptions = { enableNetworkBreadcrumbs: false }

/** The settings of the app in the form that Sentry expects, with what holds for all builds. */
export const sentryOptions = (settings: CrashReporterSettings): ReactNativeOptions => ({
  dsn: settings.dsn,
  release: settings.release,
  environment: settings.environment,
  ignoreErrors: settings.ignoredErrors,
  tracesSampleRate: settings.traceSampleRate,
  tracePropagationTargets: settings.tracingOrigins,
  enableAutoSessionTracking: true,
  // Stall tracking runs a timer every 50 ms until each span has ended, and the span of a refused login never ends.
  enableStallTracking: false,
  ...privacyOptions,
  ...nativeOptions,
})
