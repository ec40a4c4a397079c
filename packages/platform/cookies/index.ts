/** Deletes all cookies, those of the app's own requests and those of its web views. */
export const clearCookies = async (): Promise<void> => {
  // Imported here because the library throws on import if its native module is missing.
  const { default: cookies } = await import('@preeternal/react-native-cookie-manager')
  // On iOS these are two separate cookie stores; on Android both calls clear the same one.
  await Promise.all([cookies.clearAll(), cookies.clearAll(true)])
}
