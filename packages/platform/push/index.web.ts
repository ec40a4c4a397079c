/*
 * Lets code written for `Push` run unchanged in a browser: permission is always reported as not
 * granted, requests resolve at once, and `start` drops its listeners without calling them.
 */
import type { Push, PushPermission } from './types'

export type { PushNotification, PushPermission } from './types'

const notAllowed: PushPermission = { isGranted: false, allowsAlerts: false }

/** Does nothing: the app receives no notifications in a browser. */
export const push: Push = {
  start: () => {},
  getPermission: async () => notAllowed,
  requestPermission: async () => notAllowed,
  requestToken: async () => {},
  giveUpToken: async () => {},
  getBadge: async () => undefined,
  setBadge: async () => {},
  openSettings: async () => {},
}
