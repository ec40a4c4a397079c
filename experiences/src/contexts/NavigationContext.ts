import { noop } from '@zelto/utils/noop'
import { createSharedValue } from './createSharedValue'

interface Navigation {
  /** Opens a page by its path, such as "/enrollment/rovivi-profile". Without a path, it goes back. */
  navigateTo: (target?: string) => void
}

export const NavigationDefaults: Navigation = { navigateTo: noop }

export const [NavigationContext, NavigationProvider, useNavigationContext] = createSharedValue(
  NavigationDefaults,
  ({ navigateTo }: Navigation) => ({ navigateTo }),
)
