import { Linking } from 'react-native'
import { isOpenable } from './gate'

export { APP_SCHEME, isOpenable, isOwnAddress } from './gate'
export { withoutSecrets } from './redact'

/** Opens the address in whatever the system has for it. Rejects an address that isn't openable or that nothing opens. */
export const openLink = async (address: string): Promise<void> => {
  if (!isOpenable(address)) throw new Error('This address is not opened')
  await Linking.openURL(address)
}
