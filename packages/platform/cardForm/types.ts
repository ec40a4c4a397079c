/**
 * The billing service's library. People type their card's number into its form, so the number never reaches our own
 * servers.
 */
export interface CardFormLibrary {
  /**
   * Draws the form into the element with the id "zuora_payment". `onSubmitted` gets the service's answer for each
   * submitted card.
   */
  render: (
    parameters: Record<string, string | undefined>,
    prefilled: Record<string, string>,
    onSubmitted: (answer: unknown) => void,
  ) => void
}

export interface LibrarySource {
  url: string
  /**
   * The expected hash of the script, in the form of the HTML attribute `integrity`. The browser runs no other script.
   */
  integrity?: string
}
