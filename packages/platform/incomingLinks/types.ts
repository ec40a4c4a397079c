/** Links that lead into the app: the system's on phones, the address of the page in a browser. */
export interface IncomingLinks {
  /** Passes on the link that has opened the app, if there is one that hasn't been passed on yet. */
  takeInitial: (listener: (link: string) => void) => Promise<void>
  /** Calls the listener with each link that is opened while the app runs. Returns a function that unsubscribes it. */
  onLink: (listener: (link: string) => void) => () => void
}
