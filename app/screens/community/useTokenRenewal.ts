import { useIsVisible } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { handleTokenExpiration } from '../../api/tokenRefresh'
import { useFlags } from '../../flags/useFlags'
import { useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { selectRefreshToken } from '../../store/slices/auth'

const FLAGS = { isRenewalEnabled: ['use_refresh_token', 'getBooleanFlag'] } as const

/**
 * How often the access token is checked while the page stays open. A token that expires between two checks stays in the page
 * until the next check, or until the person comes back to the page or to the app, which also checks at once.
 */
const CHECK_INTERVAL_MS = 45 * 60 * 1000

/**
 * Renews an expired access token while the person sees a web page that uses it. Elsewhere the app's own requests do that, but it
 * doesn't notice the requests of a page.
 */
export const useTokenRenewal = () => {
  const { isRenewalEnabled } = useFlags(FLAGS).flags
  const hasRefreshToken = useSelector(selectRefreshToken) !== null
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const isVisible = useIsVisible()

  const isActive = isVisible && isForegrounded && isRenewalEnabled && hasRefreshToken
  useEffect(() => {
    if (!isActive) return undefined
    // Does nothing unless the token has expired.
    const renewIfExpired = () => void handleTokenExpiration()
    renewIfExpired()
    const timer = setInterval(renewIfExpired, CHECK_INTERVAL_MS)
    return () => clearInterval(timer)
  }, [isActive])
}
