const parseUrl = (url: string | undefined) => {
  try {
    return new URL(url ?? '')
  } catch {
    return undefined
  }
}

/**
 * Adds a query parameter to a URL, even if it already has one of that name. All other characters stay as they are, since they
 * may be covered by a signature: `URL.searchParams` would encode them again. A text that isn't a URL isn't changed.
 */
export const addSearchParam = (url: string, key: string, value: string) => {
  if (!parseUrl(url)) return url
  const [address = ''] = url.split('#', 1)
  const parameter = `${encodeURIComponent(key)}=${encodeURIComponent(value)}`
  return `${address}${address.includes('?') ? '&' : '?'}${parameter}${url.slice(address.length)}`
}

/** The address of a picture in a width of 200 pixels. */
export const generateThumbnailUrl = (url: string) => addSearchParam(url, 'w', '200')

/** The host without "www."; undefined for a text that isn't a URL. */
export const hostFromUrl = (url: string | undefined) => parseUrl(url)?.hostname.replace(/^www\./, '')

/** The last part of a link's path, such as the token in ".../user/reset/TOKEN". */
export const parseTokenFromPath = (url: string) =>
  url
    .replace(/[?#].*/s, '')
    .split('/')
    .at(-1)!
