/** The URL scheme that opens this app. */
export const APP_SCHEME = 'zeltohealth:'

const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:', APP_SCHEME]

/** Returns the scheme in lower case, with its colon: "https:". Ignores white space and control characters, as browsers do. */
const schemeOf = (address: string) =>
  /^[a-z][a-z\d+.-]*:/i
    // oxlint-disable-next-line no-control-regex
    .exec(address.replace(/[\u0000-\u0020]/g, ''))?.[0]
    .toLowerCase()

/** Whether the address begins with "http:" or "https:". */
export const isWebPage = (address: string) => /^https?:$/.test(schemeOf(address) ?? '')

/** Whether the app may ask the system to open this address. */
export const isOpenable = (address: string) => OPENABLE.includes(schemeOf(address) ?? '')

/**
 * Browsers and phones disagree about the host of some addresses. In "https://my.example.com\@evil.example/" a browser finds the
 * first one, and an iPhone the second one. They agree if there are only letters, digits and these signs before the path.
 */
const HAS_PLAIN_HOST = /^https?:\/\/[\w.:[\]-]+([/?#]|$)/i

/**
 * Returns the origin of a web page, such as "https://my.example.com". Returns undefined for all other addresses, for those with a
 * user name, and if the phone might send the request to another host than the one found here.
 */
export const originOf = (address: string) => {
  if (!HAS_PLAIN_HOST.test(address)) return undefined
  try {
    const { protocol, host } = new URL(address)
    return `${protocol}//${host}`
  } catch {
    return undefined
  }
}

/** Whether the address is on one of the programme's own sites. The token of a session may only be sent to those. */
export const isOwnAddress = (address: string, ownSites: string[]) => {
  const origin = originOf(address)
  return origin !== undefined && ownSites.some(site => originOf(site) === origin)
}
