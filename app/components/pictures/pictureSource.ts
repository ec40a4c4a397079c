import { isOwnAddress } from '@zelto/platform/links'
import { currentStore } from '../../store/currentStore'
import { selectWebsiteURL } from '../../store/slices/config'

/**
 * The source of a picture that may need the session. A path leads to the selected website, and only that gets the token.
 */
export const pictureSource = (address: string, authToken?: string | null) => {
  const websiteURL = selectWebsiteURL(currentStore().getState())
  const uri = address.startsWith('/') ? websiteURL + address : address
  return {
    uri,
    cache: 'force-cache' as const,
    headers: authToken && isOwnAddress(uri, [websiteURL]) ? { Authorization: authToken } : undefined,
  }
}
