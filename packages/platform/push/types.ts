export interface PushNotification {
  /** Whether it arrived while the app was open. If not, the user has opened it, and perhaps the app with it. */
  foreground: boolean
  message: string
  /** The number for the app's icon. */
  badge: number
  /** What the sender has added for the app. On Android all values are texts. */
  data: Record<string, unknown>
}

export interface PushPermission {
  isGranted: boolean
  /** Whether notifications may be shown. On iOS the user can also allow only a number on the app's icon. */
  allowsAlerts: boolean
}

/** Notifications that a server sends to this phone. The server needs the phone's token for that. */
export interface Push {
  /** To be called once. The notification that has opened the app is passed on too. */
  start: (listeners: {
    onToken: (token: string) => void
    onNotification: (notification: PushNotification) => void
  }) => void
  getPermission: () => Promise<PushPermission>
  /** Asks the user, unless the system no longer lets the app do so. */
  requestPermission: () => Promise<PushPermission>
  /**
   * Has the system tell `onToken` the phone's token. Rejects if there is none: an Android build needs the setting
   * `googleServicesFile` in app/app.json. Android's settings call the notifications by the given name.
   */
  requestToken: (channelName: string) => Promise<void>
  /**
   * Makes the phone's token invalid, so that nothing sent to it arrives any more. The next `requestToken` gives one that
   * is valid. Rejects if it fails, as on Android without a connection.
   */
  giveUpToken: () => Promise<void>
  /** The number on the app's icon, or undefined if it can't be read, as on Android. */
  getBadge: () => Promise<number | undefined>
  setBadge: (count: number) => Promise<void>
  /** Opens the app's page in the system's settings. */
  openSettings: () => Promise<void>
}
