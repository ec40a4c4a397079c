export interface Bluetooth {
  /** "PoweredOn", "PoweredOff", "Unauthorized", "Unknown" and others. */
  getState: () => Promise<string>
  /** Waits while the state is "Unknown": on iOS until the person has said whether the app may use Bluetooth. */
  getKnownState: () => Promise<string>
  /** Calls the listener with the current state and on each change. Returns a function that unsubscribes it. */
  onChange: (listener: (state: string) => void) => () => void
  /** Has Android ask the person. Rejects if they refuse, and on iOS, where no app can do it. */
  turnOn: () => Promise<void>
  /** Opens the page of the system's settings for Bluetooth. */
  openSettings: () => Promise<void>
}
