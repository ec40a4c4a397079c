/** Forgets every cookie, those of the app's own requests and those of its web views. */
export const clearCookies = async (): Promise<void> => {
  // It throws as it loads where its native side is missing.
  const { default: cookies } = await import('@preeternal/react-native-cookie-manager')
  // On iOS the two have a store each; on Android both calls clear the one that there is.
  await Promise.all([cookies.clearAll(), cookies.clearAll(true)])
}
