/** Forgets this host's cookies, as far as a page can see them. */
export const clearCookies = async (): Promise<void> => {
  for (const cookie of document.cookie.split('; ')) {
    const [name] = cookie.split('=')
    document.cookie = `${name}=; path=/; max-age=0`
  }
}
