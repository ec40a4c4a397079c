export interface FileChooserOptions {
  /** Kinds of files, such as "image/*,application/pdf". */
  accept: string
  /** Phones open their camera for it. */
  capture?: 'environment'
  /** The id of the file field, which is in the page while the person chooses. */
  id?: string
}
