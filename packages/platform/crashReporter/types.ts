export interface CrashReporterSettings {
  /** The address that phones send reports to. Without one, reports only go to the console of development builds. */
  dsn?: string
  /** Identifies the version of the code that is running. */
  release: string
  environment: string
  /** Errors with one of these texts in their message aren't reported. */
  ignoredErrors: string[]
  /** Requests to these hosts get headers with the id of their trace, so that the server's part can be joined to it. */
  tracingOrigins: string[]
  /** The share of traces that are sent, from 0 to 1. */
  traceSampleRate: number
}

/** An event that is sent with later reports, to show what led to them. */
export interface Breadcrumb {
  message: string
  level?: 'info' | 'warning' | 'error'
  type?: string
  data?: Record<string, unknown>
}

/** Measures how long something takes, until `end` is called. */
export interface Span {
  end: () => void
}

export interface CrashReporter {
  /** May be called again, for example with the release of an update that was just found to be running. */
  startCrashReporter: (settings: CrashReporterSettings) => void
  addBreadcrumb: (breadcrumb: Breadcrumb) => void
  /** Starts a trace of its own. */
  startSpan: (name: string) => Span
  /** Sets the user for all following reports. Undefined after a logout. */
  setReportedUser: (id: string | undefined) => void
  /**
   * Keeps the app running after errors that nobody has caught. Call it once the app has started: if the start itself
   * fails, there is nothing to go on with.
   */
  continueAfterUncaughtErrors: () => void
}
