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

/** Shows a web page above the app until the user closes it. Rejects if it isn't a web page or can't be shown. */
export type OpenWebBrowser = (address: string, options?: WebBrowserOptions) => Promise<void>

/** Closes the page that the app has opened, if it is still there. Resolves once it has gone. */
export type CloseWebBrowser = () => Promise<void>
