import { device } from '@zelto/platform/device'
import { ANDROID_APP_SUFFIXES } from '../constants'

/** The app's version as the back end and the outside services know it. */
export const appVersion = device.version.replace(ANDROID_APP_SUFFIXES, '')
