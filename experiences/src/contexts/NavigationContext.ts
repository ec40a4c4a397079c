import { noop } from '@zelto/utils/noop'
import { createSharedValue } from './createSharedValue'

interface Navigation {
  /** Leads on to a path such as "/enrollment/rovivi-profile", or back if there is none. */
  navigateTo: (target?: string) => void
}

export const NavigationDefaults: Navigation = { navigateTo: noop }

export const [NavigationContext, NavigationProvider, useNavigationContext] = createSharedValue(
  NavigationDefaults,
  ({ navigateTo }: Navigation) => ({ navigateTo }),
)
