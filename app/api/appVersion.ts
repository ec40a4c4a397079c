import { device } from '@zelto/platform/device'

/** What test builds have at the end of their version. */
export const ANDROID_APP_SUFFIXES = /-(debug|stage)/

/** The app's version as the back end and the outside services know it. */
export const appVersion = device.version.replace(ANDROID_APP_SUFFIXES, '')
