/** What a piece of content is. */
export type ContentType =
  | 'article'
  | 'podcast'
  | 'video'
  | 'recipe'
  | 'thirdPartyRecipe'
  | 'grocery'
  | 'food'
  | 'restaurant'
  | 'communityPost'
  | 'bookmark'
  | 'chatMessage'

export interface TimeToComplete {
  amount: number
  /**
   * The keys are in snake case, unlike `Unit` in content.ts. As all fields of both are optional,
   * the compiler accepts one for the other, and the plural label goes missing.
   */
  unit?: { label?: string; label_plural?: string; abbreviation?: string } | null
}

export interface ContentRecord {
  _id: string
  _type: ContentType
  title: string
  image_source_url?: string | null
  preview_text?: string | null
  /**
   * In camel case amid snake-case fields; a `ContentSearchHit` has the same type under
   * `time_to_complete`.
   */
  timeToComplete?: TimeToComplete | null
}

export interface CollectionRecord {
  _id: string
  name: string
  description?: string | null
  content_items: ContentRecord[]
}

/** GET /api/v1/collections */
export interface CollectionsAnswer {
  collections: CollectionRecord[]
}

/** GET /api/v1/content_recommendations */
export type RecommendationsAnswer = ContentRecord[] | { data?: ContentRecord[] }
