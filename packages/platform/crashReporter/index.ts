import type * as Sentry from '@sentry/react-native'
import { redactEvent, redactTexts } from './redactReport'
import { type ReportSink, setReportSink } from './reports'
import type { CrashReporter } from './types'

export { captureException, captureMessage, setReportSink } from './reports'
export type { ReportDetails, ReportSink } from './reports'

const toConsole: ReportSink = (...report) => {
  if (__DEV__) console.warn(...report)
}

type Service = typeof Sentry
/** Loaded only where reports are sent. */
let service: Service | undefined

const sendTo =
  ({ captureException, captureMessage }: Service): ReportSink =>
  (report, details) =>
    void (typeof report === 'string' ? captureMessage(report, details) : captureException(report, details))

/** Crashes of the phone's own side are sent without passing through here, so that side notes no addresses. */
const nativeSide = { enableNetworkBreadcrumbs: false }

export const startCrashReporter: CrashReporter['startCrashReporter'] = ({
  dsn,
  release,
  environment,
  ignoredErrors,
  tracingOrigins,
  traceSampleRate,
}) => {
  if (!dsn) return setReportSink(toConsole)
  // Not by import(): a fault in the very next module shall be reported already.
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
    // The arguments of a call to the console stand in its message already.
    beforeBreadcrumb: ({ data, ...breadcrumb }) =>
      redactTexts({ ...breadcrumb, data: breadcrumb.category === 'console' ? undefined : data }),
    beforeSend: redactEvent,
    beforeSendTransaction: redactEvent,
    ...nativeSide,
  })
  setReportSink(sendTo(service))
}

export const addBreadcrumb: CrashReporter['addBreadcrumb'] = breadcrumb => service?.addBreadcrumb(breadcrumb)

export const startSpan: CrashReporter['startSpan'] = name =>
  service?.startInactiveSpan({ name, parentSpan: null }) ?? { end: () => {} }

export const setReportedUser: CrashReporter['setReportedUser'] = id =>
  service?.setUser(id === undefined ? null : { id })
