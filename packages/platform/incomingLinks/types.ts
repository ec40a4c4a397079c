/** Links that lead into the app: the system's on phones, the address of the page in a browser. */
export interface IncomingLinks {
  /**
   * Passes on the link that has opened the app, if there is one that hasn't been passed on yet. In a browser it leaves the
   * address, and is passed on again after a reload of the page.
   */
  takeInitial: (listener: (link: string) => void) => Promise<void>
  /**
   * The app gets a window while it has none. On Android a link that opens it was pressed just now, also if an earlier window
   * has told the same one.
   */
  startWindow: () => void
  /** The link that has opened the app has found its reader: from now on a reload doesn't bring it back. */
  forgetInitial: () => void
  /** Calls the listener with each link that is opened while the app runs. Returns a function that unsubscribes it. */
  onLink: (listener: (link: string) => void) => () => void
}
