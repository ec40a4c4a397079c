import { incomingLinks } from '@zelto/platform/incomingLinks'
import { updateProps } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { LOGIN_SCREEN_ID } from '../navigation/screenIds'

/** Keeps a link that is pressed before Login shows, for the DeepLinkController there. */
export const EarlyLinkController = () => {
  useEffect(() => incomingLinks.onLink(url => updateProps(LOGIN_SCREEN_ID, { forwardedUri: url })), [])
  return null
}
