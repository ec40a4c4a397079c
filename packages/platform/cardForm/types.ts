/** The library of the billing service. Its form takes the numbers of a card, which then never reach the programme. */
export interface CardFormLibrary {
  /** Draws the form into the element with the id "zuora_payment". `onSubmitted` gets the answer for each card. */
  render: (
    parameters: Record<string, string | undefined>,
    prefilled: Record<string, string>,
    onSubmitted: (answer: unknown) => void,
  ) => void
}

export interface LibrarySource {
  url: string
  /** The script's hash. A script with another one isn't run. */
  integrity?: string
}
