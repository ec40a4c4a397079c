export interface CrashReporterSettings {
  /** Where reports go. Without it they go to the developer's console. */
  dsn?: string
  /** The name of the code that is running. */
  release: string
  environment: string
  /** Errors with one of these texts in their message aren't reported. */
  ignoredErrors: string[]
  /** The hosts whose requests carry the id of the measurement that they belong to. */
  tracingOrigins: string[]
  /** The share of measurements that are sent, from 0 to 1. */
  traceSampleRate: number
}

/** What happened before a report, and goes with it. */
export interface Breadcrumb {
  message: string
  level?: 'info' | 'warning' | 'error'
  type?: string
  data?: Record<string, unknown>
}

/** One measurement of how long something takes. */
export interface Span {
  end: () => void
}

export interface CrashReporter {
  /** May be called again, with another release. */
  startCrashReporter: (settings: CrashReporterSettings) => void
  addBreadcrumb: (breadcrumb: Breadcrumb) => void
  startSpan: (name: string) => Span
  /** Whose reports the next ones are. */
  setReportedUser: (id: string | undefined) => void
}
