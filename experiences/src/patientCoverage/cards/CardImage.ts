/** The file of an insurance card. */
export interface CardImage {
  /** Its type, if it is one that browsers show safely. */
  mimetype: string
  /** The id of its record. */
  document_reference_id: string
  /** The address that the page has made for the content. */
  url: string
}
