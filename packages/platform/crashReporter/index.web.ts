import { setReportSink } from './reports'
import type { CrashReporter } from './types'

export { captureException, captureMessage, setReportSink } from './reports'
export type { ReportDetails, ReportSink } from './reports'

/** In a browser, reports only go to the console, and there is nothing else to do. */
export const startCrashReporter: CrashReporter['startCrashReporter'] = () =>
  setReportSink((...report) => console.warn(...report))

export const addBreadcrumb: CrashReporter['addBreadcrumb'] = () => {}
export const startSpan: CrashReporter['startSpan'] = () => ({ end: () => {} })
export const setReportedUser: CrashReporter['setReportedUser'] = () => {}
export const continueAfterUncaughtErrors: CrashReporter['continueAfterUncaughtErrors'] = () => {}
