import { captureException } from '@zelto/platform/crashReporter'
import { incomingLinks } from '@zelto/platform/incomingLinks'
import { type ScreenProps, updateProps } from '@zelto/platform/navigation'
import { debounce } from '@zelto/utils/debounce'
import { useEffect, useState } from 'react'
import { handleOpenURL } from '../actions/links'
import { useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsLoggedIn } from '../store/slices/auth'

/** The system may report one press several times. */
const SAME_PRESS_MS = 500

/**
 * Opens the links that lead into the app. It lives beside Login, the loading screen and Today, each in place of the one
 * before, so that somebody always listens. Today also gets the link that was opened before it was there.
 */
export const DeepLinkController = ({
  componentId,
  forwardedUri,
}: ScreenProps & { forwardedUri?: string }) => {
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const hasLoggedIn = useSelector(selectIsLoggedIn)
  // Stays as it is on mounting: false beside Login, true later.
  const [isLoggedIn] = useState(hasLoggedIn)
  const [open] = useState(() =>
    debounce(
      (url: string) => void handleOpenURL({ url, isLoggedIn }).catch(captureException),
      SAME_PRESS_MS,
      {
        leading: true,
        trailing: false,
      },
    ),
  )
  useEffect(() => incomingLinks.onLink(open), [open])
  useEffect(() => {
    if (isForegrounded) incomingLinks.handleInitialLink(open).catch(captureException)
  }, [isForegrounded, open])
  useEffect(() => {
    if (!forwardedUri) return
    // Otherwise the screen would open it again in a new window.
    updateProps(componentId, { forwardedUri: undefined })
    open(forwardedUri)
  }, [componentId, forwardedUri, open])
  // Also beside Login: from now on the link is that person's, who may be an applicant and never come to Today.
  useEffect(() => {
    if (hasLoggedIn) incomingLinks.forgetInitialLink()
  }, [hasLoggedIn])
  return null
}
