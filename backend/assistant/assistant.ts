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
import { writeMessage } from '../chat/writeMessage'
import { makePosts } from '../community/posts'
import { timeOf } from '../content/collections'
import { type Edition, editionOf } from '../content/Edition'
import { inGrams, makeFoods } from '../content/foods'
import { allPieces, type Piece, textsOf } from '../content/library'
import { makeOutsideRecipes } from '../content/outsideRecipes'
import { findByWords } from '../contentSearch/findByWords'
import { ownProfile, type Person, timeAt } from '../people'
import type { Subject } from '../server/Subject'

interface Entry {
  texts: string[]
  result: AssistantResult
}

const KINDS: AssistantKind[] = ['recipe', 'food', 'article', 'community-post', 'chat-message']

/** A recipe of the programme in the form of those from outside, but with the amounts for one serving. */
const toRecipeItem = ({ id, title, picture, recipe }: Piece): RecipeItem => {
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

const toResult = (piece: Piece): AssistantResult => {
  if (piece.recipe)
    return { type: 'recipe', subType: 'sanity-recipe', recipeContentItem: toRecipeItem(piece) }
  const { amount, unit } = timeOf(piece)
  return {
    type: 'article',
    articleContentItem: {
      id: piece.id,
      title: piece.title,
      slug: piece.slug,
      previewText: piece.preview,
      totalReadingTime: { amount, unit: { label: unit.label, abbreviation: unit.abbreviation } },
      imageUrl: piece.picture,
    },
  }
}

const contentEntries = (edition: Edition): Entry[] => {
  const pieces = allPieces(edition)
  return pieces
    .filter(({ language }) => language === edition.language)
    .map(piece => ({ texts: textsOf(piece, pieces), result: toResult(piece) }))
}

const outsideRecipeEntries = (edition: Edition): Entry[] =>
  makeOutsideRecipes(edition).map(recipe => ({
    texts: [recipe.baseFoodData.name],
    result: { type: 'recipe', subType: 'outside-recipe', recipeContentItem: recipe },
  }))

const foodEntries = (edition: Edition): Entry[] =>
  makeFoods(edition).map(({ kind, item }) => ({
    texts: [item.baseFoodData.name, item.brandData?.brandName ?? ''],
    result: { type: 'food', foodContentItem: { [kind]: item } },
  }))

const communityEntries = ({ say }: Edition): Entry[] => {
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
      createdDateUtc: timeAt(post.daysAgo, 9).toISOString(),
    }),
    ...comments.map(comment =>
      entry({
        id: post.id,
        commentPostId: comment.id,
        type: 'comment',
        content: comment.content,
        author: comment.author,
        likesCount: comment.likes,
        commentsCount: 0,
        createdDateUtc: timeAt(comment.daysAgo, 9).toISOString(),
      }),
    ),
  ])
}

const chatEntries = (person: Person, { site }: Edition): Entry[] => {
  const { conversation } = chatOf(person)
  return conversation.messages.map(message => {
    const written = writeMessage(person, conversation, site, message)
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
export const assistant: Subject = {
  schema: `
    extend type Query {
      assistantSearchResults(query: String!, zeltoId: String!): AssistantSearchResults
    }

    type AssistantSearchResults {
      zeltoId: String
      query: String
      resultId: String
      patientPhotoUrl: String
      resultsCount: Int
      contentTypesToDisplay: [String!]
      searchResultContentItems: [AssistantResult!]
    }
    type AssistantResult {
      type: String!
      subType: String
      overallRelevanceScore: Float
      foodContentItem: AssistantFood
      recipeContentItem: RecipeItem
      articleContentItem: ArticleContentItem
      communityPost: CommunityPost
      chatMessage: AssistantChatMessage
    }
    type AssistantFood {
      foodItem: FoodItem
      packagedFoodItem: BrandedFood
      restaurantMeal: BrandedFood
    }
    type ArticleContentItem {
      id: String!
      title: String!
      slug: String
      previewText: String
      totalReadingTime: ReadingTime
      imageUrl: String
    }
    type ReadingTime {
      amount: Int
      unit: ReadingTimeUnit
    }
    type ReadingTimeUnit {
      label: String
      labelPlural: String
      abbreviation: String
    }
    type CommunityPost {
      id: String!
      commentPostId: String
      type: String
      content: String!
      likesCount: Int!
      commentsCount: Int!
      author: String!
      createdDateUtc: String
    }
    type AssistantChatMessage {
      id: String!
      zeltoId: String
      content: String!
      sentOnDateUtc: String
      isToUser: Boolean!
      coach: AssistantCoach
    }
    type AssistantCoach {
      id: String!
      fullName: String!
      photoUrl: String
    }
  `,
  start: (_app, context) => (person, site) => ({
    assistantSearchResults: ({
      query,
      zeltoId,
    }: {
      query: string
      zeltoId: string
    }): AssistantSearchData['assistantSearchResults'] => {
      const { photoUrl } = ownProfile(person, zeltoId)
      const edition = editionOf(person, site, context)
      const entries = [
        ...contentEntries(edition),
        ...outsideRecipeEntries(edition),
        ...foodEntries(edition),
        ...communityEntries(edition),
        ...chatEntries(person, edition),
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
          overallRelevanceScore: 1 / (place + 1),
        })),
      }
    },
  }),
}
