// Turns the assistant's results into the cards of its list. The texts that are added here are English in every language.

import { amountText } from '@zelto/utils/amounts'
import { compact } from '@zelto/utils/collections'
import { abbreviateTimeSinceDate, calculateTimeSinceDate } from '@zelto/utils/timeDistances'
import { unitWord } from '@zelto/utils/unitWord'
import {
  type ArticleResult,
  type AssistantKind,
  type AssistantResult,
  type ChatMessageResult,
  type CommunityPostResult,
} from '@zelto/wire/assistant'
import { type ContentItem } from '../discover/ContentItem'
import { readItems } from '../discover/readItems'
import { cutText } from './cutText'
import { mapFood, mapRecipe } from './mapFoods'

/** " · 2d ago", or "" without a date. */
const agoText = (date: string | null) => {
  const age = abbreviateTimeSinceDate(calculateTimeSinceDate(date))
  return age && ` · ${age} ago`
}

/** "2 likes", or "" for an unknown count. As in all amounts on cards, only more than 1 has the plural: "0 like", "1 like". */
const countText = (count: number | null, label: string) => amountText(count, unitWord(count ?? 0, { label }))

/** Returns the card of an article. */
export const mapArticles = ({ id, title, previewText, imageUrl }: ArticleResult): ContentItem => ({
  id,
  type: 'article',
  title,
  previewText: previewText ?? '',
  heroImage: imageUrl ?? '',
  timeToComplete: '',
  brandName: 'Article',
})

/** Returns the card of a post in the community, or of a comment on a post. */
export const mapCommunityPosts = (post: CommunityPostResult): ContentItem => {
  const isComment = post.type === 'comment'
  // For a comment, `commentPostId` is the id of the comment itself, and `id` that of the post that it belongs to.
  const { id: postId, commentPostId: commentId } = post
  const counts = compact([
    countText(post.likesCount, 'like'),
    // Comments are only mentioned if there are some. The number of likes is always there.
    post.commentsCount && countText(post.commentsCount, 'comment'),
  ]).join(', ')
  return {
    // The app's `openContent` splits the two ids again.
    id: isComment ? `${postId}#${commentId}` : postId,
    type: 'communityPost',
    title: post.content.replace(/\s*[\r\n]+\s*/g, ' ').trim(),
    previewText: compact([counts, post.author]).join(' · ') + agoText(post.createdDateUtc),
    heroImage: '',
    timeToComplete: '',
    brandName: isComment ? 'Community Comment' : 'Community Post',
  }
}

/** Returns the card of a message between the care team and the patient. Its picture is that of the sender. */
export const mapChatMessages = (
  { id, content, sentOnDateUtc, isToUser, coach }: ChatMessageResult,
  patientPhotoUrl?: string,
): ContentItem => ({
  id,
  type: 'chatMessage',
  title: '',
  previewText: cutText(content, { maxLength: 100, keptLength: 100 }),
  heroImage: (isToUser ? coach?.photoUrl : patientPhotoUrl) ?? '',
  timeToComplete: '',
  brandName: (isToUser ? 'Care Team Message' : 'Your Message to Care Team') + agoText(sentOnDateUtc),
  subType: isToUser ? 'toUser' : 'fromUser',
  coachName: coach?.fullName,
})

const mapFoodResult = ({ foodContentItem }: AssistantResult) => {
  const { foodItem, packagedFoodItem, restaurantMeal } = foodContentItem ?? {}
  if (restaurantMeal?.baseFoodData?.id) return mapFood(restaurantMeal, 'restaurant')
  const food = foodItem ?? packagedFoodItem
  return food && mapFood(food, 'food')
}

type MapResult = (result: AssistantResult, patientPhotoUrl?: string) => ContentItem | null | undefined

/** By the type of the result. Each returns nothing if the result lacks the payload of its type. */
const MAPPERS: Record<AssistantKind, MapResult> = {
  food: mapFoodResult,
  recipe: ({ recipeContentItem, subType }) =>
    recipeContentItem &&
    mapRecipe(recipeContentItem, subType === 'sanity-recipe' ? 'recipe' : 'thirdPartyRecipe'),
  article: ({ articleContentItem }) => articleContentItem && mapArticles(articleContentItem),
  'community-post': ({ communityPost }) => communityPost && mapCommunityPosts(communityPost),
  'chat-message': ({ chatMessage }, patientPhotoUrl) =>
    chatMessage && mapChatMessages(chatMessage, patientPhotoUrl),
}

/**
 * Maps the results of these kinds, and leaves out all others. The order stays. `patientPhotoUrl` is for the patient's own
 * messages.
 */
export const mapResults = (results: AssistantResult[], kinds: AssistantKind[], patientPhotoUrl?: string) =>
  readItems(results, result =>
    kinds.includes(result.type) ? MAPPERS[result.type]?.(result, patientPhotoUrl) : undefined,
  )
