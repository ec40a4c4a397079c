/**
 * Pictures that a person hasn't sent yet, or will send again. The phone may delete the file of a new photo at any time, so the app
 * keeps a copy. The calls are carried out one after the other, except for downloads. None of them rejects.
 */
export interface KeptPictures {
  /** Downloads a picture of the website. Returns the address of the file, or undefined if that has failed. */
  downloadPicture: (url: string) => Promise<string | undefined>
  /** Makes a copy of the picture at this address, which is kept until one of the next two calls deletes it. */
  savePictureCopy: (owner: string, uri: string) => Promise<void>
  /** Deletes the picture and its copy. */
  deletePicture: (owner: string, uri: string) => Promise<void>
  /**
   * To be called at the start of a session, with all pictures that its owner still has to send. Deletes the copies of the owner's
   * other pictures. Returns for each picture the address where it can be read now, or undefined if it's lost.
   */
  restorePicturesAndCleanUp: (owner: string, uris: string[]) => Promise<(string | undefined)[]>
}
