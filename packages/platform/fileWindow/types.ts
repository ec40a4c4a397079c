/** A window of the browser that shows a file. */
export interface FileWindow {
  /** Shows a picture, a PDF or a web page. Scripts of the web page don't run. */
  show: (file: Blob) => void
  close: () => void
}
