import { amountText } from '@zelto/utils/amounts'
import { compact } from '@zelto/utils/collections'
import { abbreviateTimeSinceDate, calculateTimeSinceDate } from '@zelto/utils/timeDistances'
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

/** " · 2d ago"; nothing without a date. */
const agoText = (date: string | null) => {
  const age = abbreviateTimeSinceDate(calculateTimeSinceDate(date))
  return age && ` · ${age} ago`
}

const countText = (count: number | null, word: string) =>
  amountText(count, word + (Number(count) > 1 ? 's' : ''))

export const mapArticles = ({ id, title, previewText, imageUrl }: ArticleResult): ContentItem => ({
  id,
  type: 'article',
  title,
  previewText: previewText ?? '',
  heroImage: imageUrl ?? '',
  timeToComplete: '',
  brandName: 'Article',
})

export const mapCommunityPosts = (post: CommunityPostResult): ContentItem => {
  const isComment = post.type === 'comment'
  const counts = compact([
    countText(post.likesCount, 'like'),
    post.commentsCount && countText(post.commentsCount, 'comment'),
  ]).join(', ')
  return {
    id: isComment ? `${post.id}#${post.commentPostId}` : post.id,
    type: 'communityPost',
    title: post.content.replace(/\s*[\r\n]+\s*/g, ' ').trim(),
    previewText: compact([counts, post.author]).join(' · ') + agoText(post.createdDateUtc),
    heroImage: '',
    timeToComplete: '',
    brandName: isComment ? 'Community Comment' : 'Community Post',
  }
}

export const mapChatMessages = (
  { id, content, sentOnDateUtc, isToUser, coach }: ChatMessageResult,
  patientPhotoUrl?: string,
): ContentItem => ({
  id,
  type: 'chatMessage',
  title: '',
  previewText: cutText(content, 100),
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

/** Gives nothing for a result without its payload. */
const MAPPERS: Record<AssistantKind, MapResult> = {
  food: mapFoodResult,
  recipe: ({ recipeContentItem, subType }) =>
    recipeContentItem && mapRecipe(recipeContentItem, subType === 'sanity-recipe'),
  article: ({ articleContentItem }) => articleContentItem && mapArticles(articleContentItem),
  'community-post': ({ communityPost }) => communityPost && mapCommunityPosts(communityPost),
  'chat-message': ({ chatMessage }, patientPhotoUrl) =>
    chatMessage && mapChatMessages(chatMessage, patientPhotoUrl),
}

/** The results of these kinds, in the order of the answer. */
export const mapResults = (results: AssistantResult[], kinds: AssistantKind[], patientPhotoUrl?: string) =>
  readItems(results, result =>
    kinds.includes(result.type) ? MAPPERS[result.type]?.(result, patientPhotoUrl) : undefined,
  )
