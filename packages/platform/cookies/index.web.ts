/** Forgets the cookies that the page itself can see. */
export const clearCookies = async (): Promise<void> => {
  for (const cookie of document.cookie.split('; ')) {
    const [name] = cookie.split('=')
    document.cookie = `${name}=; path=/; max-age=0`
  }
}
