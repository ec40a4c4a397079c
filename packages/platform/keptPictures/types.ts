/** Keeps pictures of a person that still have to be sent, until they are forgotten. */
export interface KeptPictures {
  /** Gives the address of the kept picture. */
  keepPicture: (owner: string, uri: string) => string
  forgetPicture: (uri: string) => void
  /**
   * At a new start: gives where the pictures with these earlier addresses are now, or undefined for one that is gone.
   * Forgets all others of this person.
   */
  restorePictures: (owner: string, uris: string[]) => (string | undefined)[]
}
