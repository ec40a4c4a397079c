/** The custom scheme that opens this app. */
export const APP_SCHEME = 'zeltohealth:'

const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:', APP_SCHEME]

/** The scheme in lower case with its colon. A browser skips white space and control characters in it, and so does this. */
export const schemeOf = (address: string) =>
  /^[a-z][a-z\d+.-]*:/i
    // oxlint-disable-next-line no-control-regex
    .exec(address.replace(/[\u0000-\u0020]/g, ''))?.[0]
    .toLowerCase()

/** Whether a browser shows what is there. */
export const isWebPage = (address: string) => /^https?:$/.test(schemeOf(address) ?? '')

/** Whether the app may hand this address to the system. */
export const isOpenable = (address: string) => OPENABLE.includes(schemeOf(address) ?? '')

const originOf = (address: string) => {
  try {
    const { protocol, host, username, password } = new URL(address)
    return /^https?:$/.test(protocol) && !username && !password ? `${protocol}//${host}` : undefined
  } catch {
    return undefined
  }
}

/** Whether the address lies on one of the programme's own sites. Only then may a session's token go with a request. */
export const isOwnAddress = (address: string, ownSites: string[]) => {
  const origin = originOf(address)
  return origin !== undefined && ownSites.some(site => originOf(site) === origin)
}
