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

/** Android rejects the whole request if a header has characters outside of printable ASCII. */
const toPrintableASCII = (text: string) => text.replace(/[^ -~]/g, '?')

/** The headers of each request to the back ends. `Authorization` is the bare token, without a scheme such as "Bearer". */
export const headers = (token?: string | null, contentType = 'application/json', isUncached = false) => ({
  'Content-Type': contentType,
  'User-Agent': userAgent,
  'X-MOBILE-APP-VERSION': appVersion,
  'X-MOBILE-CODEPUSH-SHA': toPrintableASCII(codePushVersion),
  'X-MOBILE-DEVICE-MODEL': toPrintableASCII(device.model),
  'X-MOBILE-DEVICE-OS-VERSION': device.systemVersion,
  ...(token ? { Authorization: token } : {}),
  ...(isUncached ? { 'Cache-Control': 'no-cache, no-store, max-age=0' } : {}),
})

/**
 * The headers for a request with this body. A form gets no content type: the platform sets it, with the boundary between the
 * parts.
 */
export const headersFor = (body: unknown, token?: string | null, isUncached?: boolean) => {
  const allHeaders = headers(token, undefined, isUncached)
  const { 'Content-Type': _, ...formHeaders } = allHeaders
  return body instanceof FormData ? formHeaders : allHeaders
}
