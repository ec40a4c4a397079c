/** Deletes this host's cookies, except those that scripts can't access. */
export const clearCookies = async (): Promise<void> => {
  for (const cookie of document.cookie.split('; ')) {
    const [name] = cookie.split('=')
    document.cookie = `${name}=; path=/; max-age=0`
  }
}
