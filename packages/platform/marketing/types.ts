/** Braze, the external service that shows the programme's messages inside the app. */
export interface Marketing {
  /** Sets the person whom the messages are for. */
  changeUser: (id: string) => Promise<void>
  /** Reports an event to the service, which may choose its messages by it. Texts may have up to 255 characters. */
  logCustomEvent: (
    name: string,
    properties?: Record<string, string | boolean | null | undefined>,
  ) => Promise<void>
}

export interface BrazeViewProps {
  /** How long the service waits before it starts, in milliseconds. Once started, it goes on until the app ends. */
  delayTimer: number
  /**
   * Calls the function as soon as no window is open, which may be at once. The service only starts then, because its first
   * messages lie on top of whatever is open.
   */
  whenNoWindowIsOpen: (start: () => void) => void
}
