import type { Coverage, CoverageDocumentReference, EligibilityResponse } from '@zelto/wire/insurance'

export interface Card {
  reference: CoverageDocumentReference
  coverageId: string
  type: string
  content: Buffer
}

export interface Insurance {
  coverages: Coverage[]
  /** The newest first. */
  answers: EligibilityResponse[]
  cards: Card[]
  /** Changes with each save of the person's name, birth date or gender. */
  personVersion: string
  /** When something was saved that the insurer hasn't looked at yet. */
  savedAt?: number
}
