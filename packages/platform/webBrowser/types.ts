/** Options for how iOS shows the page. */
export interface WebBrowserOptions {
  dismissButtonStyle?: 'done' | 'close' | 'cancel'
  /** The colours of the bar and its controls. An invalid colour is replaced by the system's default. */
  preferredBarTintColor?: string
  preferredControlTintColor?: string
  readerMode?: boolean
  modalPresentationStyle?:
    | 'automatic'
    | 'currentContext'
    | 'formSheet'
    | 'fullScreen'
    | 'overCurrentContext'
    | 'overFullScreen'
    | 'pageSheet'
    | 'popover'
  // These three have no effect: the system always shows the page as a modal that slides up.
  animated?: boolean
  modalTransitionStyle?: 'coverVertical' | 'crossDissolve' | 'flipHorizontal' | 'partialCurl'
  modalEnabled?: boolean
}

/** Opens a web page above the app. Resolves when the person has closed it. Rejects if the address isn't a web page or can't be opened. */
export type OpenWebBrowser = (address: string, options?: WebBrowserOptions) => Promise<void>

/** Closes the page if one is still open. Resolves when it's closed. */
export type CloseWebBrowser = () => Promise<void>
