import { captureException } from '@zelto/platform/crashReporter'
import { incomingLinks } from '@zelto/platform/incomingLinks'
import { type ScreenProps, updateProps } from '@zelto/platform/navigation'
import { debounce } from '@zelto/utils/debounce'
import { useEffect, useState } from 'react'
import { handleOpenURL } from '../actions/links'
import { LOGIN_SCREEN_ID } from '../navigation/screenIds'
import { useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsLoggedIn } from '../store/slices/auth'

/** The operating system may report the same press on a link several times in a row. */
const SAME_PRESS_MS = 500

type Props = ScreenProps & {
  /** A link that was pressed before this screen was there. */
  forwardedUri?: string
}

/**
 * Opens links from outside the app, such as those in e-mails. Belongs to Login, the loading screen and Today, which replace each
 * other for patients. `handleOpenURL` opens the link, or forwards it to Today if it's too early.
 *
 * A link comes in one of three ways, each with an effect below: it is pressed while the app is running, it has started the app, or
 * it was forwarded by an earlier screen.
 */
export const DeepLinkController = ({ componentId, forwardedUri }: Props) => {
  const [openLink] = useState(() => {
    // Login stays for a moment after a successful login, but can't open the pages for patients. So the screen decides.
    const isLoggedIn = componentId !== LOGIN_SCREEN_ID
    const open = (url: string) => void handleOpenURL({ url, isLoggedIn }).catch(captureException)
    // The effects share this debounce: if two of them get the same press, the link opens only once.
    return debounce(open, SAME_PRESS_MS, { leading: true, trailing: false })
  })

  useEffect(() => incomingLinks.onLink(openLink), [openLink])

  const isForegrounded = useSelector(selectIsAppForegrounded)
  const hasLoggedIn = useSelector(selectIsLoggedIn)
  useEffect(() => {
    // The link that has opened the app. Each one is handled once, but Android may open a new window with another link when the
    // app returns.
    if (isForegrounded) incomingLinks.handleInitialLink(openLink).catch(captureException)
    // The link that has opened the app is for the first person who logs in. A browser has just stored it for reloads of the page.
    // After the login, a reload would open it again, perhaps for somebody else.
    if (hasLoggedIn) incomingLinks.forgetInitialLink()
  }, [isForegrounded, hasLoggedIn, openLink])

  useEffect(() => {
    if (!forwardedUri) return
    // Android mounts the screen again for each new window. With the prop still there, the link would open again.
    updateProps(componentId, { forwardedUri: undefined })
    openLink(forwardedUri)
  }, [componentId, forwardedUri, openLink])
  return null
}
