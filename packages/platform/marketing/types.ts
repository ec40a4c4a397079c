/** The external service that shows the programme's messages inside the app. */
export interface Marketing {
  /** Sets the person whom the messages are for. */
  changeUser: (id: string) => Promise<void>
  /** Reports an event to the service, which may choose its messages by it. */
  logCustomEvent: (
    name: string,
    properties?: Record<string, string | boolean | null | undefined>,
  ) => Promise<void>
}

/** Passed to the native view as they are. */
export interface BrazeViewProps {
  /** In milliseconds. */
  delayTimer: number
}
