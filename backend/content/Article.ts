import type { ContentBlock } from '@zelto/wire/content'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import type { SamplePicture } from '../server/pictures'
import type { Edition } from './Edition'

/** An article in one language. */
export interface Article {
  slug: string
  /** What else links call it: an id, or its slug or number on the older resource site. */
  otherNames?: string[]
  /** What its card calls it; the page is an article in any case. */
  kind?: 'video' | 'podcast'
  title: string
  preview: string
  minutes: number
  picture?: SamplePicture
  /** Without them it is for everyone. */
  plans?: PlanDefinitionName[]
  body: ContentBlock[]
}

export type MakeArticles = (edition: Edition) => Article[]
