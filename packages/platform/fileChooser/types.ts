export interface FileChooserOptions {
  /** The types of files that can be chosen, such as "image/*,application/pdf". */
  accept: string
  /** With this, browsers on phones open the camera in place of the file chooser. */
  capture?: 'environment'
  /** The id of the HTML file field, which is in the page while the person chooses. */
  id?: string
}
