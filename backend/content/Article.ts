import type { ContentBlock } from '@zelto/wire/content'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import type { SamplePicture } from '../server/pictures'
import type { Locale } from './Locale'

/** An article in one language. */
export interface Article {
  slug: string
  /** Names that links may use instead of the slug: an id, or the slug or the number that the article had on the old website. */
  otherNames?: string[]
  /** The type that the article's card shows, if it isn't "article". */
  kind?: 'video' | 'podcast'
  title: string
  preview: string
  minutes: number
  picture?: SamplePicture
  /** The plans whose patients can read the article. By default, all of them. */
  plans?: PlanDefinitionName[]
  body: ContentBlock[]
}

export type MakeArticles = (locale: Locale) => Article[]
