/**
 * The path of an address under the given one, such as that of the next page of a list. Null for any other address: a
 * path without its "/" could continue the host's name, and lead to another host.
 */
export const parseURLPath = (baseUrl: string, url: string | null | undefined) => {
  const [, path, ...more] = (url ?? '').split(baseUrl)
  return path?.startsWith('/') && !more.length ? path : null
}
