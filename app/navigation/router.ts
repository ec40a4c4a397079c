/** The screen of the support request form. */
export const CONTACT_SUPPORT_SCREEN_ID = '/contact_support'

export interface NavigationTarget {
  /** A screen's id, a path or an address. */
  id: string
  passProps?: Record<string, unknown>
}

let router = (_target: NavigationTarget) => {}

/** The router knows every screen, and screens are made of components: so it comes to them, not they to it. */
export const bindRouter = (navigate: typeof router) => {
  router = navigate
}

export const navigateTo = (target: NavigationTarget) => router(target)
