import type { AssistantResult } from '@zelto/wire/assistant'

/** Something that the assistant can find. */
export interface SearchEntry {
  /** The texts in which a search looks for the words, the most important one first. */
  texts: string[]
  result: AssistantResult
}
