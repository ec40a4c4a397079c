export interface Download {
  address: string
  /** Phones keep the file until `disposeTransferSession` is called with the same id. */
  sessionId: string
  headers: Record<string, string>
  /**
   * The name of the file. By default it is taken from the address. It has to be a text of the app, never one of a server:
   * unlike the default, it isn't checked for characters that lead to another folder.
   */
  name?: string
}

export interface DownloadedFile {
  /** Opens the file in an app for this type, such as "application/pdf". A browser saves it instead. */
  open: (type: string) => Promise<void>
}

/** Rejects if the file can't be downloaded. If the server has refused it, the error has the HTTP `status`. */
export type DownloadFile = (download: Download) => Promise<DownloadedFile>
