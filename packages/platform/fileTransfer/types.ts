/** Phones download into the folder that `disposeTransferSession` deletes. If the server refuses it, the error has the `status`. */
export type DownloadFile = (
  address: string,
  sessionId: string,
  headers: Record<string, string>,
  /** What the file is called. Without it, as in the address. */
  name?: string,
) => Promise<DownloadedFile>

export interface DownloadedFile {
  /** Hands the file to an app that knows its type. A browser saves it. */
  open: (type: string) => Promise<void>
}
