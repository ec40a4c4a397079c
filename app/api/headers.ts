import { device } from '@zelto/platform/device'
import { isIOS } from '@zelto/platform/name'
import { appVersion } from './appVersion'

const platform = isIOS() ? 'iOS' : 'Android'
const userAgent = `${platform}-ParticipantApp-${appVersion}-${device.buildNumber}`

let codePushVersion = ''

/** Sets the header that tells which over-the-air update is running. */
export const setCodePushVersionHeader = (description: string) => {
  codePushVersion = description
}

/** Android sends no request at all if a header has any other character. */
const sendable = (text: string) => text.replace(/[^ -~]/g, '?')

/** `Authorization` holds the bare token, without a scheme in front of it. */
export const headers = (token?: string | null, contentType = 'application/json', isUncached = false) => ({
  'Content-Type': contentType,
  'User-Agent': userAgent,
  'X-MOBILE-APP-VERSION': appVersion,
  'X-MOBILE-CODEPUSH-SHA': sendable(codePushVersion),
  'X-MOBILE-DEVICE-MODEL': sendable(device.model),
  'X-MOBILE-DEVICE-OS-VERSION': device.systemVersion,
  ...(token ? { Authorization: token } : {}),
  ...(isUncached ? { 'Cache-Control': 'no-cache, no-store, max-age=0' } : {}),
})

/** For a form the platform sets the content type, with the boundary between the parts. */
export const headersFor = (body: unknown, token?: string | null, isUncached?: boolean) => {
  const allHeaders = headers(token, undefined, isUncached)
  const { 'Content-Type': _, ...formHeaders } = allHeaders
  return body instanceof FormData ? formHeaders : allHeaders
}
