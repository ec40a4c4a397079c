import { randomUUID } from 'node:crypto'
import type {
  AssistantKind,
  AssistantResult,
  AssistantSearchData,
  ChatMessageResult,
  CommunityPostResult,
} from '@zelto/wire/assistant'
import type { RecipeItem } from '@zelto/wire/foods'
import { chatOf } from '../chat/chat'
import { toServerMessage } from '../chat/toServerMessage'
import { makePosts } from '../community/posts'
import { timeOf } from '../content/collections'
import { inGrams, makeFoods } from '../content/foods'
import { contentInAllLanguages, type ContentItem, textsOf } from '../content/library'
import { type Locale, localeOfPerson } from '../content/Locale'
import { makeOutsideRecipes } from '../content/outsideRecipes'
import { findByWords } from '../contentSearch/findByWords'
import { requireProfile, type Person } from '../people'
import { timeDaysAgo } from '../sampleDates'
import type { Feature } from '../server/Feature'
import { ASSISTANT_SCHEMA } from './assistantSchema'

interface Entry {
  /** The texts in which a search looks for the words. */
  texts: string[]
  result: AssistantResult
}

const KINDS: AssistantKind[] = ['recipe', 'food', 'article', 'community-post', 'chat-message']

/** Converts a recipe of the programme to the form of recipes from other websites. The amounts are those of one serving. */
const toRecipeItem = ({ id, title, picture, recipe }: ContentItem): RecipeItem => {
  const { servingSize, carbohydrates, protein, fat, calories, totalTime, servings } = recipe!
  const { amount, unit } = servingSize
  return {
    baseFoodData: { id, name: title, picture },
    nutritionalInformation: {
      carbohydrate: inGrams(carbohydrates),
      protein: inGrams(protein),
      fat: inGrams(fat),
      calories,
      servingSize: { amount, unit: { label: unit?.label, abbreviation: unit?.abbreviation } },
    },
    recipeData: { totalTime, servings },
  }
}

const toResult = (item: ContentItem): AssistantResult => {
  if (item.recipe) return { type: 'recipe', subType: 'sanity-recipe', recipeContentItem: toRecipeItem(item) }
  const { amount, unit } = timeOf(item)
  return {
    type: 'article',
    articleContentItem: {
      id: item.id,
      title: item.title,
      slug: item.slug,
      previewText: item.preview,
      totalReadingTime: { amount, unit: { label: unit.label, abbreviation: unit.abbreviation } },
      imageUrl: item.picture,
    },
  }
}

const contentEntries = (locale: Locale): Entry[] => {
  const items = contentInAllLanguages(locale)
  return items
    .filter(({ language }) => language === locale.language)
    .map(item => ({ texts: textsOf(item, items), result: toResult(item) }))
}

const outsideRecipeEntries = (locale: Locale): Entry[] =>
  makeOutsideRecipes(locale).map(recipe => ({
    texts: [recipe.baseFoodData.name],
    result: { type: 'recipe', subType: 'outside-recipe', recipeContentItem: recipe },
  }))

const foodEntries = (locale: Locale): Entry[] =>
  makeFoods(locale).map(({ kind, item }) => ({
    texts: [item.baseFoodData.name, item.brandData?.brandName ?? ''],
    result: { type: 'food', foodContentItem: { [kind]: item } },
  }))

const communityEntries = ({ say }: Locale): Entry[] => {
  const entry = (communityPost: CommunityPostResult): Entry => ({
    texts: [communityPost.content],
    result: { type: 'community-post', communityPost },
  })
  return makePosts(say).flatMap(({ comments, ...post }) => [
    entry({
      id: post.id,
      type: 'post',
      content: post.content,
      author: post.author,
      likesCount: post.likes,
      commentsCount: comments.length,
      createdDateUtc: timeDaysAgo(post.daysAgo, 9).toISOString(),
    }),
    ...comments.map(comment =>
      entry({
        // In spite of the names, `id` is the post, and `commentPostId` the comment itself.
        id: post.id,
        commentPostId: comment.id,
        type: 'comment',
        content: comment.content,
        author: comment.author,
        likesCount: comment.likes,
        commentsCount: 0,
        createdDateUtc: timeDaysAgo(comment.daysAgo, 9).toISOString(),
      }),
    ),
  ])
}

const chatEntries = (person: Person, { site }: Locale): Entry[] => {
  const { conversation } = chatOf(person)
  return conversation.messages.map(message => {
    const written = toServerMessage(person, conversation, site, message)
    const chatMessage: ChatMessageResult = {
      id: String(written.id),
      zeltoId: person.zeltoId,
      content: written.content,
      sentOnDateUtc: new Date(message.sentAt).toISOString(),
      isToUser: written.is_to_user,
      coach: {
        id: written.coach_fullname,
        fullName: written.coach_fullname,
        photoUrl: written.coach_photo_url ?? null,
      },
    }
    return { texts: [written.content], result: { type: 'chat-message', chatMessage } }
  })
}

/** Searches everything that the programme offers a person, and what they have written with their care team. */
export const assistant: Feature = {
  schema: ASSISTANT_SCHEMA,
  createResolvers: ({ person, site, context }) => ({
    assistantSearchResults: ({
      query,
      zeltoId,
    }: {
      query: string
      zeltoId: string
    }): AssistantSearchData['assistantSearchResults'] => {
      const { photoUrl } = requireProfile(person, zeltoId)
      const locale = localeOfPerson(person, site, context)
      const entries = [
        ...contentEntries(locale),
        ...outsideRecipeEntries(locale),
        ...foodEntries(locale),
        ...communityEntries(locale),
        ...chatEntries(person, locale),
      ]
      const found = findByWords(entries, query, ({ texts }) => texts)
      return {
        zeltoId,
        query,
        resultId: randomUUID(),
        patientPhotoUrl: photoUrl && site + photoUrl,
        resultsCount: found.length,
        contentTypesToDisplay: KINDS,
        searchResultContentItems: found.map(({ item, place }) => ({
          ...item.result,
          // The earlier the text in which the words were found, the more relevant is the result.
          overallRelevanceScore: 1 / (place + 1),
        })),
      }
    },
  }),
}
