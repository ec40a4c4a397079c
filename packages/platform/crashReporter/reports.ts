import { withoutAnswer } from './withoutAnswer'

export interface ReportDetails {
  level?: 'info' | 'warning' | 'error'
  tags?: Record<string, string>
  extra?: Record<string, unknown>
  /** Reports with the same texts here are one problem. By default those whose errors come from the same line are. */
  fingerprint?: string[]
}

/** Receives all reports. A report is the thrown value, or the text of a message. */
export type ReportSink = (report: unknown, details: ReportDetails) => void

const MAX_PENDING_REPORTS = 30

let sink: ReportSink | undefined
let pending: Parameters<ReportSink>[] = []

const report: ReportSink = (...args) => {
  if (sink) sink(...args)
  else pending = [...pending, args].slice(-MAX_PENDING_REPORTS)
}

export const captureException = (error: unknown, details: ReportDetails = {}) => {
  const failure = withoutAnswer(error)
  if (failure) report(failure.error, { ...details, extra: { ...details.extra, ...failure.facts } })
  else report(error, details)
}

export const captureMessage = (message: string, details: ReportDetails = {}) =>
  report(message, { level: 'info', ...details })

/** Sets the function that receives all reports, and passes it those made before it was set. */
export const setReportSink = (newSink: ReportSink) => {
  sink = newSink
  for (const args of pending) newSink(...args)
  pending = []
}
