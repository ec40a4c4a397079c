/**
 * Cuts the base off an address: "https://site/list?page=2" has the path "/list?page=2" at the base "https://site". Returns
 * null for an address with another base, such as "https://site.other.com". Its rest ".other.com" would make the base lead to
 * another host.
 */
export const parseURLPath = (baseUrl: string, url: string | null | undefined) => {
  const [, path, ...more] = (url ?? '').split(baseUrl)
  return path?.startsWith('/') && !more.length ? path : null
}
