import type * as Sentry from '@sentry/react-native'
import { redactEvent, redactTexts } from './redactReport'
import { captureException, type ReportSink, setReportSink } from './reports'
import type { CrashReporter } from './types'
import { withoutAnswer } from './withoutAnswer'

export { captureException, captureMessage, setReportSink } from './reports'
export type { ReportDetails, ReportSink } from './reports'

const logToConsole: ReportSink = (...report) => {
  if (__DEV__) console.warn(...report)
}

type Service = typeof Sentry
/** Loaded only if reports are sent. */
let service: Service | undefined

const sendWith =
  (library: Service): ReportSink =>
  (report, details) =>
    void (typeof report === 'string'
      ? library.captureMessage(report, details)
      : library.captureException(report, details))

/** Native crashes are sent without `beforeSend`, so native code must not record the addresses of requests. */
const nativeOptions = { enableNetworkBreadcrumbs: false }

export const startCrashReporter: CrashReporter['startCrashReporter'] = ({
  dsn,
  release,
  environment,
  ignoredErrors,
  tracingOrigins,
  traceSampleRate,
}) => {
  if (!dsn) return setReportSink(logToConsole)
  // Not loaded with import(), so that errors in the modules that run next are already reported.
  service = require('@sentry/react-native') as Service
  service.init({
    dsn,
    release,
    environment,
    ignoreErrors: ignoredErrors,
    enableAutoSessionTracking: true,
    tracesSampleRate: traceSampleRate,
    tracePropagationTargets: tracingOrigins,
    sendDefaultPii: false,
    // After a trace that ends without an end, such as that of a refused login, it would tick 20 times a second for good.
    enableStallTracking: false,
    // The message of a console breadcrumb already contains the arguments.
    beforeBreadcrumb: ({ data, ...breadcrumb }) =>
      redactTexts({ ...breadcrumb, data: breadcrumb.category === 'console' ? undefined : data }),
    beforeSend: (event, { originalException }) => {
      if (!withoutAnswer(originalException)) return redactEvent(event)
      // The library has caught it by itself, so it comes with all that the server has answered.
      captureException(originalException)
      return null
    },
    beforeSendTransaction: redactEvent,
    ...nativeOptions,
  })
  setReportSink(sendWith(service))
}

export const addBreadcrumb: CrashReporter['addBreadcrumb'] = breadcrumb => service?.addBreadcrumb(breadcrumb)

export const startSpan: CrashReporter['startSpan'] = name =>
  service?.startInactiveSpan({ name, parentSpan: null }) ?? { end: () => {} }

export const setReportedUser: CrashReporter['setReportedUser'] = id =>
  service?.setUser(id === undefined ? null : { id })

export const surviveErrors: CrashReporter['surviveErrors'] = () => {
  if (__DEV__) return
  const report = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler(error => report(error, false))
}
