import { setReportSink } from './reports'
import type { CrashReporter } from './types'

export { captureException, captureMessage, setReportSink } from './reports'
export type { ReportDetails, ReportSink } from './reports'

/** A browser has its own console, and nothing is sent from there. */
export const startCrashReporter: CrashReporter['startCrashReporter'] = () =>
  setReportSink((...report) => console.warn(...report))

export const addBreadcrumb: CrashReporter['addBreadcrumb'] = () => {}
export const startSpan: CrashReporter['startSpan'] = () => ({ end: () => {} })
export const setReportedUser: CrashReporter['setReportedUser'] = () => {}
