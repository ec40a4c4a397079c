export interface ReportDetails {
  level?: 'info' | 'warning' | 'error'
  tags?: Record<string, string>
  extra?: Record<string, unknown>
}

/** Where reports go. An error is reported as it was thrown, a message as text. */
export type ReportSink = (report: unknown, details: ReportDetails) => void

const KEPT = 30

let sink: ReportSink | undefined
let waiting: Parameters<ReportSink>[] = []

const report: ReportSink = (...told) => {
  if (sink) sink(...told)
  else waiting = [...waiting, told].slice(-KEPT)
}

export const captureException = (error: unknown, details: ReportDetails = {}) => report(error, details)

export const captureMessage = (message: string, details: ReportDetails = {}) =>
  report(message, { level: 'info', ...details })

/** Sends reports there from now on, first those that came before. */
export const setReportSink = (to: ReportSink) => {
  sink = to
  for (const told of waiting) to(...told)
  waiting = []
}
