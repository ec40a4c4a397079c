import { Linking } from 'react-native'
import { isOpenable } from './allowedAddresses'

export { APP_SCHEME, isOwnAddress, isWebPage, originOf } from './allowedAddresses'
export { withoutSecrets } from './redact'

/** Opens the address in the system's app for it. Rejects if the address isn't allowed or no app can open it. */
export const openLink = async (address: string, _target?: string): Promise<void> => {
  if (!isOpenable(address)) throw new Error('This address is not opened')
  await Linking.openURL(address)
}

/** The whole address of a page of the website on show. An app shows none. */
export const addressOnSite = (path: string) => path
