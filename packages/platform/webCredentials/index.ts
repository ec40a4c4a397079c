import { requestSharedWebCredentials, setSharedWebCredentials } from 'react-native-keychain'
import type { WebCredentials } from './types'

/** To be used only on iOS: builds for Android don't contain the library (`autolinking` in app/package.json). */
export const webCredentials: WebCredentials = {
  request: async () => (await requestSharedWebCredentials()) || null,
  save: async (domain, { username, password }) => {
    await setSharedWebCredentials(domain, username, password)
  },
}
