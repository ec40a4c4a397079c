export interface FileWindow {
  /** Shows a PDF, a picture, or a page whose scripts don't run. */
  show: (file: Blob) => void
  close: () => void
}
