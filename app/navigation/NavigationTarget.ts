/** Where to go, for the router. */
export interface NavigationTarget {
  /** A screen's id, a path of the website, or an address. */
  id: string
  passProps?: Record<string, unknown>
}
