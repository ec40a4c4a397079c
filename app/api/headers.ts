import { device } from '@zelto/platform/device'
import { isIOS } from '@zelto/platform/name'
import { appVersion } from './appVersion'

const platform = isIOS() ? 'iOS' : 'Android'
const userAgent = `${platform}-ParticipantApp-${appVersion}-${device.buildNumber}`

let codePushVersion = ''

/** Later requests say which over-the-air update is running. */
export const setCodePushVersionHeader = (description: string) => {
  codePushVersion = description
}

/** The token goes as it is, without a scheme word in front of it. */
export const headers = (token?: string | null, contentType = 'application/json', isUncached = false) => ({
  'Content-Type': contentType,
  'User-Agent': userAgent,
  'X-MOBILE-APP-VERSION': appVersion,
  'X-MOBILE-CODEPUSH-SHA': codePushVersion,
  'X-MOBILE-DEVICE-MODEL': device.model,
  'X-MOBILE-DEVICE-OS-VERSION': device.systemVersion,
  ...(token ? { Authorization: token } : {}),
  ...(isUncached ? { 'Cache-Control': 'no-cache, no-store, max-age=0' } : {}),
})
