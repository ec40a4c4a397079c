/** The file of an insurance card, as `fetchCard` has loaded it: a picture, or a PDF. */
export interface CardImage {
  /** The type of the file, or "application/octet-stream" for a type that browsers don't show safely. */
  mimetype: string
  /** The id of the card's record (`CoverageDocumentReference`). */
  document_reference_id: string
  /** An object URL, which keeps the file in memory until it is revoked. */
  url: string
}
