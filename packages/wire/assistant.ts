import type { Unit } from './content'
import type { FoodItem, RecipeItem } from './foods'

/** The kinds of results. */
export type AssistantKind = 'recipe' | 'food' | 'article' | 'community-post' | 'chat-message'

export interface ArticleResult {
  id: string
  title: string
  slug?: string | null
  previewText?: string | null
  totalReadingTime?: { amount: number; unit: Unit | null } | null
  imageUrl?: string | null
}

export interface CommunityPostResult {
  /** For a comment, the id of the post that it belongs to. */
  id: string
  /** The comment's own id. */
  commentPostId?: string | null
  /** "comment", or anything else for a post. */
  type?: string | null
  content: string
  likesCount: number | null
  commentsCount: number | null
  author: string | null
  createdDateUtc: string | null
}

export interface ChatMessageResult {
  id: string
  zeltoId?: string | null
  content: string
  sentOnDateUtc: string | null
  /** Whether the care team has written it. */
  isToUser: boolean
  coach: { id: string; fullName: string; photoUrl: string | null } | null
}

/** A result has the one payload that belongs to its type. */
export interface AssistantResult {
  type: AssistantKind
  /** "sanity-recipe" for a recipe of the programme. */
  subType?: string | null
  overallRelevanceScore?: number | null
  foodContentItem?: {
    foodItem?: FoodItem | null
    packagedFoodItem?: FoodItem | null
    restaurantMeal?: FoodItem | null
  } | null
  recipeContentItem?: RecipeItem | null
  articleContentItem?: ArticleResult | null
  communityPost?: CommunityPostResult | null
  chatMessage?: ChatMessageResult | null
}

/** Query AssistantSearchResults */
export interface AssistantSearchData {
  assistantSearchResults: {
    zeltoId?: string | null
    query?: string | null
    resultId: string | null
    patientPhotoUrl: string | null
    resultsCount?: number | null
    contentTypesToDisplay: AssistantKind[] | null
    searchResultContentItems: AssistantResult[] | null
  } | null
}
