export interface PushNotification {
  /** True if the notification has arrived while the app was open. False if the person has opened it. */
  foreground: boolean
  message: string
  /** The number to show on the app's icon. Undefined if the notification doesn't change it. */
  badge: number | undefined
  /** Data that the sender has added for the app. On Android all values are strings. */
  data: Record<string, unknown>
}

export interface PushPermission {
  isGranted: boolean
  /** Whether notifications may be shown. On iOS a person can also allow nothing but a number on the app's icon. */
  allowsAlerts: boolean
}

/** Notifications that a server sends to this phone. The server needs the phone's token for that. */
export interface Push {
  /** To be called once, when the app starts. `onNotification` also receives the notification that has started the app. */
  start: (listeners: {
    onToken: (token: string) => void
    onNotification: (notification: PushNotification) => void
  }) => void
  getPermission: () => Promise<PushPermission>
  /** Asks the person, unless the system no longer allows the question. */
  requestPermission: () => Promise<PushPermission>
  /**
   * Requests the phone's token, which then arrives at the `onToken` of `start`. Rejects if there is none: an Android build needs
   * the setting `googleServicesFile` in app/app.json. `channelName` is the name of these notifications in Android's settings.
   */
  requestToken: (channelName: string) => Promise<void>
  /**
   * Makes the phone's token invalid, so that nothing sent to it arrives any more. The next `requestToken` gives one that
   * is valid. Rejects if it fails, as on Android without a connection.
   */
  giveUpToken: () => Promise<void>
  /** The number on the app's icon, or undefined if it can't be read, as on Android. */
  getBadge: () => Promise<number | undefined>
  /** Changes the number on the app's icon. On Android, 0 also removes the app's notifications from the phone's list. */
  setBadge: (count: number) => Promise<void>
  /** Opens the app's page in the system's settings. */
  openSettings: () => Promise<void>
}
