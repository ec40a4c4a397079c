const parseUrl = (url: string | undefined) => {
  try {
    return new URL(url ?? '')
  } catch {
    return undefined
  }
}

/**
 * Adds a parameter, even if there is one of the same name. The rest of the URL isn't encoded anew, since it may be
 * signed. A text that isn't a URL stays as it is.
 */
export const addSearchParam = (url: string, key: string, value: string) => {
  if (!parseUrl(url)) return url
  const [address = ''] = url.split('#', 1)
  const parameter = `${encodeURIComponent(key)}=${encodeURIComponent(value)}`
  return `${address}${address.includes('?') ? '&' : '?'}${parameter}${url.slice(address.length)}`
}

export const generateThumbnailUrl = (url: string) => addSearchParam(url, 'w', '200')

/** The host without its leading "www."; nothing for a text that is no URL. */
export const hostFromUrl = (url: string | undefined) => parseUrl(url)?.hostname.replace(/^www\./, '')

/** The token at the end of a link, as in ".../user/reset/TOKEN". */
export const parseTokenFromPath = (url: string) =>
  url
    .replace(/[?#].*/s, '')
    .split('/')
    .at(-1)!
