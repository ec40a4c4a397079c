/** Links from outside that lead into the app, such as one in an e-mail. In a browser, the address of the page is that link. */
export interface IncomingLinks {
  /**
   * Calls the listener with the link that opened the app, unless that was done before. In a browser, a reload of the page does it
   * again until `forgetInitialLink` is called.
   */
  handleInitialLink: (listener: (link: string) => void) => Promise<void>
  /** To be called once the person has reached what the link leads to, or has logged in: then it's no longer of use. */
  forgetInitialLink: () => void
  /**
   * To be called when the app opens a window while it has none. Android can close the window and go on running the app. If a link
   * opens the next window, it counts as new, even if the same link has opened the previous one.
   */
  handleNewWindow: () => void
  /** Calls the listener with each link that arrives while the app is running. Returns a function that unsubscribes it. */
  onLink: (listener: (link: string) => void) => () => void
}
