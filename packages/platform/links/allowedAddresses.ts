/** The URL scheme that opens this app. */
export const APP_SCHEME = 'zeltohealth:'

const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:', APP_SCHEME]

/** Returns the scheme in lower case, with its colon. Like browsers, it ignores white space and control characters. */
const schemeOf = (address: string) =>
  /^[a-z][a-z\d+.-]*:/i
    // oxlint-disable-next-line no-control-regex
    .exec(address.replace(/[\u0000-\u0020]/g, ''))?.[0]
    .toLowerCase()

export const isWebPage = (address: string) => /^https?:$/.test(schemeOf(address) ?? '')

/** Whether the app may ask the system to open this address. */
export const isOpenable = (address: string) => OPENABLE.includes(schemeOf(address) ?? '')

/**
 * Programs read some addresses differently: in "https://my.example.com\@evil.example/" a browser finds the first host, an
 * iPhone the second one. They agree where only letters, digits and a few signs stand before the path.
 */
const HAS_PLAIN_HOST = /^https?:\/\/[\w.:[\]-]+([/?#]|$)/i

/**
 * "https://my.example.com" for any web page there; nothing for other addresses, for those with a user in them, and where the
 * phone might ask another host than the one that is found here.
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

/** Whether the address is on one of the programme's own sites. A session's token may only be sent to those. */
export const isOwnAddress = (address: string, ownSites: string[]) => {
  const origin = originOf(address)
  return origin !== undefined && ownSites.some(site => originOf(site) === origin)
}
