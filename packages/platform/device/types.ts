/** What the app tells the back end and the outside services about the phone that it runs on. */
export interface DeviceFacts {
  /** The app's version as built, with its "-debug" or "-stage" if it has one. */
  version: string
  buildNumber: string
  model: string
  systemVersion: string
  bundleId: string
  /** The same for every start of the app on this device. */
  getUniqueId: () => Promise<string>
  /** The IANA name of the time zone that the device is in now. */
  getTimeZone: () => string
}
