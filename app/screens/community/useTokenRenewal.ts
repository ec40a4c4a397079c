import { useIsVisible } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { handleTokenExpiration } from '../../api/tokenRefresh'
import { useFlags } from '../../flags/useFlags'
import { useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { selectRefreshToken } from '../../store/slices/auth'

const FLAGS = { renewsToken: ['use_refresh_token', 'getBooleanFlag'] } as const

const PERIOD_MS = 45 * 60 * 1000

/**
 * Renews the token of the session once it has expired, as long as the screen is in view: a web page with it makes requests
 * that the app knows nothing of.
 */
export const useTokenRenewal = () => {
  const { flags } = useFlags(FLAGS)
  const canRenew = useSelector(selectRefreshToken) !== null && flags.renewsToken
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const isOn = useIsVisible() && canRenew && isForegrounded
  useEffect(() => {
    if (!isOn) return undefined
    void handleTokenExpiration()
    const timer = setInterval(() => void handleTokenExpiration(), PERIOD_MS)
    return () => clearInterval(timer)
  }, [isOn])
}
