/** How iOS shows the page. Android and browsers have their own way. */
export interface WebBrowserOptions {
  dismissButtonStyle?: 'done' | 'close' | 'cancel'
  /** Colours of the bar and of what stands in it. The system's own hold where one isn't a colour. */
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
  // The system decides about these three: its view always is a modal that slides up.
  animated?: boolean
  modalTransitionStyle?: 'coverVertical' | 'crossDissolve' | 'flipHorizontal' | 'partialCurl'
  modalEnabled?: boolean
}

/** Shows a web page over the app, until the person closes it. Rejects any other address, and a page that can't be shown. */
export type OpenWebBrowser = (address: string, options?: WebBrowserOptions) => Promise<void>
