export interface CrashReporterSettings {
  /** The address that phones send reports to. Without it they only log them to the console, in development. */
  dsn?: string
  /** Identifies the version of the code that is running. */
  release: string
  environment: string
  /** Errors with one of these texts in their message aren't reported. */
  ignoredErrors: string[]
  /** Requests to these hosts get headers with the id of the trace that they belong to. */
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
  /** May be called again with another release. */
  startCrashReporter: (settings: CrashReporterSettings) => void
  addBreadcrumb: (breadcrumb: Breadcrumb) => void
  startSpan: (name: string) => Span
  /** Sets the user for all following reports. */
  setReportedUser: (id: string | undefined) => void
  /**
   * An error that nobody has caught would end the app on an iPhone, and leave a white screen on Android. From here on it is
   * only reported, and the app goes on, as in a browser. To be called once the app has started: a start that has failed
   * shows nothing that could go on.
   */
  surviveErrors: () => void
}
