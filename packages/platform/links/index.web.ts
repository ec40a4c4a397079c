import { markProgramOpened } from '../closeWarning/programLinks'
import { isOpenable, isWebPage } from './allowedAddresses'

export { APP_SCHEME, isOwnAddress, isWebPage, originOf } from './allowedAddresses'
export { withoutSecrets } from './redact'

/**
 * Opens web pages in a new tab, or in the window with the given name. Other schemes open one of the system's programs,
 * and the app's page stays open.
 */
export const openLink = async (address: string, target = '_blank'): Promise<void> => {
  if (!isOpenable(address)) throw new Error('This address is not opened')
  if (isWebPage(address)) {
    window.open(address, target, 'noopener,noreferrer')
    return
  }
  markProgramOpened()
  location.assign(address)
}

/** The whole address of a page of the website on show. */
export const addressOnSite = (path: string) => new URL(path, location.origin).href
