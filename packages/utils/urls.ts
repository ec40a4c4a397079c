const parseUrl = (url: string | undefined) => {
  try {
    return new URL(url ?? '')
  } catch {
    return undefined
  }
}

/**
 * Adds the parameter also beside one of the same name. The rest of the address stays as it is, letter by letter: it may be
 * signed. A text that is no URL comes back unchanged.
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
