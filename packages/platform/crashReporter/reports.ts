// Collects the reports of the whole app and passes them on to wherever they are sent.

import { summarizeRequestError } from './summarizeRequestError'

export interface ReportDetails {
  level?: 'info' | 'warning' | 'error'
  tags?: Record<string, string>
  extra?: Record<string, unknown>
  /**
   * The service groups reports with the same texts here. By default it groups errors that were thrown by the same line.
   */
  fingerprint?: string[]
}

/** Receives all reports. A report is the thrown value, or the text of a message. */
export type ReportSink = (report: unknown, details: ReportDetails) => void

const MAX_PENDING_REPORTS = 30

let sink: ReportSink | undefined
/** The latest reports from before there was a sink. */
let pendingReports: Parameters<ReportSink>[] = []

const report: ReportSink = (...args) => {
  if (sink) sink(...args)
  else pendingReports = [...pendingReports, args].slice(-MAX_PENDING_REPORTS)
}

/** Reports an error. What a server has answered is left out, since it may contain a patient's data. */
export const captureException = (error: unknown, details: ReportDetails = {}) => {
  const summary = summarizeRequestError(error)
  if (summary) report(summary.error, { ...details, extra: { ...details.extra, ...summary.extra } })
  else report(error, details)
}

/** Reports something that isn't an error. */
export const captureMessage = (message: string, details: ReportDetails = {}) =>
  report(message, { level: 'info', ...details })

/** Sets the function that receives all reports, and passes it those made before it was set. */
export const setReportSink = (newSink: ReportSink) => {
  sink = newSink
  for (const args of pendingReports) newSink(...args)
  pendingReports = []
}
