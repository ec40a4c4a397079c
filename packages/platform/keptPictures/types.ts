/** Keeps pictures of a person that still have to be sent, until they are forgotten. No call rejects. */
export interface KeptPictures {
  /** Gives where a picture of the website is on this device, to be sent again, or undefined if it can't be loaded. */
  fetchPicture: (url: string) => Promise<string | undefined>
  /** For the time when the picture is no longer where it is now. */
  keepPicture: (owner: string, uri: string) => Promise<void>
  /** Deletes the picture, wherever it is. */
  forgetPicture: (owner: string, uri: string) => Promise<void>
  /**
   * At a new start: gives where the pictures with these earlier addresses are now, or undefined for one that is gone.
   * Forgets all others of this person.
   */
  restorePictures: (owner: string, uris: string[]) => Promise<(string | undefined)[]>
}
