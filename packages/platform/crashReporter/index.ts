import type * as Sentry from '@sentry/react-native'
import { type ReportSink, setReportSink } from './reports'
import { sentryOptions } from './sentryOptions'
import type { CrashReporter } from './types'

export { captureException, captureMessage, setReportSink } from './reports'
export type { ReportDetails, ReportSink } from './reports'

/** Undefined in builds that send no reports. */
let sentry: typeof Sentry | undefined

const logToConsole: ReportSink = (...report) => {
  if (__DEV__) console.warn(...report)
}

/** Sends all reports to Sentry. Without a `dsn`, they only go to the console of development builds. */
export const startCrashReporter: CrashReporter['startCrashReporter'] = settings => {
  if (!settings.dsn) return setReportSink(logToConsole)

  // With `import()` Sentry would start later, and miss errors of the modules that are loaded next.
  const library = require('@sentry/react-native') as typeof Sentry
  library.init(sentryOptions(settings))
  setReportSink((report, details) => {
    if (typeof report === 'string') library.captureMessage(report, details)
    else library.captureException(report, details)
  })
  sentry = library
}

/** Notes an event, which is sent with later reports to show what led to them. */
export const addBreadcrumb: CrashReporter['addBreadcrumb'] = breadcrumb => sentry?.addBreadcrumb(breadcrumb)

/** Measures the time until `end` is called on the result. */
export const startSpan: CrashReporter['startSpan'] = name =>
  sentry?.startInactiveSpan({ name, parentSpan: null }) ?? { end: () => {} }

/** Sets the user for all following reports. After a logout there is none, and what the last one has seen is forgotten, too. */
export const setReportedUser: CrashReporter['setReportedUser'] = id => {
  sentry?.setUser(id === undefined ? null : { id })
  if (id === undefined) sentry?.getIsolationScope().clearBreadcrumbs()
}

/**
 * React Native ends the app after an error that nobody has caught. Once this was called, such errors are only reported,
 * and the app goes on. Development builds still show them.
 *
 * To be called after `startCrashReporter`: Sentry, which then sets an error handler of its own, would otherwise still
 * report these errors as fatal.
 */
export const continueAfterUncaughtErrors: CrashReporter['continueAfterUncaughtErrors'] = () => {
  if (__DEV__) return
  const handleError = ErrorUtils.getGlobalHandler()
  const isFatal = false
  ErrorUtils.setGlobalHandler(error => handleError(error, isFatal))
}
