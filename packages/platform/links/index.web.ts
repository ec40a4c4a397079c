import { isOpenable, isWebPage } from './gate'

export { APP_SCHEME, isOpenable, isOwnAddress } from './gate'
export { withoutSecrets } from './redact'

/** Web pages open beside the app; the other schemes belong to programs of the system and leave the page as it is. */
export const openLink = async (address: string): Promise<void> => {
  if (!isOpenable(address)) throw new Error('This address is not opened')
  if (isWebPage(address)) window.open(address, '_blank', 'noopener,noreferrer')
  else location.assign(address)
}
