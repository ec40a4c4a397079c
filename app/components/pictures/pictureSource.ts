import { isOwnAddress } from '@zelto/platform/links'
import { currentStore } from '../../store/currentStore'
import { selectWebsiteURL } from '../../store/slices/config'

/** The source of a picture that may need the session. The token is only sent to the selected website. */
export const pictureSource = (uri: string, authToken?: string | null) => ({
  uri,
  cache: 'force-cache' as const,
  headers:
    authToken && isOwnAddress(uri, [selectWebsiteURL(currentStore().getState())])
      ? { Authorization: authToken }
      : undefined,
})
