/** Information about the app and its device, for the back end and external services. */
export interface DeviceInfo {
  /** The app's version, including a suffix such as "-debug" or "-stage". */
  version: string
  buildNumber: string
  model: string
  systemVersion: string
  /** In bytes. Null if it isn't known, as in browsers. */
  totalMemory: number | null
  bundleId: string
  /** Stays the same each time the app starts on this device. */
  getUniqueId: () => Promise<string>
  /** The IANA name of the device's current time zone. */
  getTimeZone: () => string
}
