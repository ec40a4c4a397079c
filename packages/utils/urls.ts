const parseUrl = (url: string | undefined) => {
  try {
    return new URL(url ?? '')
  } catch {
    return undefined
  }
}

/** Adds the parameter also beside one of the same name. A text that is no URL comes back as it is. */
export const addSearchParam = (url: string, key: string, value: string) => {
  const parsed = parseUrl(url)
  parsed?.searchParams.append(key, value)
  return parsed?.href ?? url
}

export const generateThumbnailUrl = (url: string) => addSearchParam(url, 'w', '200')

/** The host without its leading "www."; nothing for a text that is no URL. */
export const hostFromUrl = (url: string | undefined) => parseUrl(url)?.hostname.replace(/^www\./, '')
