import type { Coverage, CoverageDocumentReference, EligibilityResponse } from '@zelto/wire/insurance'

/** A file with a photo or a scan of an insurance card. */
export interface Card {
  /** How the API refers to the file. */
  reference: CoverageDocumentReference
  coverageId: string
  /** The MIME type. */
  type: string
  content: Buffer
}

/** Everything about a person's insurance. */
export interface Insurance {
  coverages: Coverage[]
  /** The insurer's answers to the question whether the person is covered. The newest one comes first. */
  responses: EligibilityResponse[]
  cards: Card[]
  /** Another number after each change of the person's name, birth date or gender. */
  personVersion: string
  /** The time of the last change, until the insurer has responded to it. */
  uncheckedSince?: number
}
