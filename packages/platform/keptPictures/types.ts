/**
 * Keeps pictures that a person still has to send, until they are forgotten. The system may delete a picture from the camera at any
 * time, so there is a copy. No call rejects.
 */
export interface KeptPictures {
  /** Loads a picture of the website onto this device, to be sent again. Gives its address there, or undefined if that fails. */
  fetchPicture: (url: string) => Promise<string | undefined>
  /** Makes a copy of the picture at this address. */
  keepPicture: (owner: string, uri: string) => Promise<void>
  /** Deletes the picture and its copy. */
  forgetPicture: (owner: string, uri: string) => Promise<void>
  /**
   * Called when the app has started anew, with the addresses of the pictures that are still to be sent. Gives where each one is
   * now, or undefined if it is lost. Deletes all other copies of this person.
   */
  restorePictures: (owner: string, uris: string[]) => Promise<(string | undefined)[]>
}
