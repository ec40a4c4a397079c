/** Tells whether the phone's Bluetooth can be used, and helps the person to turn it on. */
export interface Bluetooth {
  /** "PoweredOn", "PoweredOff", "Unauthorized", "Unknown" and others. */
  getState: () => Promise<string>
  /**
   * Waits until the state isn't "Unknown" any more. On iOS that takes until the person has answered whether the app may
   * use Bluetooth.
   */
  getKnownState: () => Promise<string>
  /** Calls the listener with the current state and on each change. Returns a function that unsubscribes it. */
  onChange: (listener: (state: string) => void) => () => void
  /** Only for Android: asks the person to turn Bluetooth on. Rejects if they refuse. */
  turnOnAndroid: () => Promise<void>
  /** Only for iOS, where apps can't turn Bluetooth on: opens the page of the settings where people do it themselves. */
  openSettingsIOS: () => Promise<void>
}
