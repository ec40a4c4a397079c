import type { AssistantSearchData } from '@zelto/wire/assistant'
import { askGraphQL } from './askGraphQL'
import { gql, type GraphQLClient } from './graphql'
import { BRANDED_FOOD_FIELDS, FOOD_FIELDS, RECIPE_FIELDS } from './queryFields'

const SEARCH = gql`
  query AssistantSearchResults($query: String!, $zeltoId: String!) {
    assistantSearchResults(query: $query, zeltoId: $zeltoId) {
      zeltoId
      query
      resultId
      patientPhotoUrl
      resultsCount
      contentTypesToDisplay
      searchResultContentItems {
        type
        subType
        overallRelevanceScore
        foodContentItem {
          foodItem { ${FOOD_FIELDS} }
          packagedFoodItem { ${BRANDED_FOOD_FIELDS} }
          restaurantMeal { ${BRANDED_FOOD_FIELDS} }
        }
        recipeContentItem { ${RECIPE_FIELDS} }
        articleContentItem {
          title
          id
          slug
          previewText
          totalReadingTime { amount unit { label labelPlural abbreviation } }
          imageUrl
        }
        communityPost {
          content
          likesCount
          commentsCount
          id
          author
          createdDateUtc
          type
          commentPostId
        }
        chatMessage {
          id
          zeltoId
          content
          sentOnDateUtc
          isToUser
          coach { id fullName photoUrl }
        }
      }
    }
  }
`

/** Searches everything that the programme offers the person and knows of them. */
export const searchZeltoAssistant = async (client: GraphQLClient, query: string, zeltoId: string) => {
  const variables = { query, zeltoId }
  const failure = 'error retrieving Zelto Assistant content'
  const data = await askGraphQL<AssistantSearchData>(client, SEARCH, variables, failure, {
    mayBeCached: true,
  })
  const answer = data?.assistantSearchResults
  if (!answer) throw new Error(failure)
  return {
    resultId: answer.resultId ?? undefined,
    content: answer.searchResultContentItems ?? [],
    tabs: answer.contentTypesToDisplay ?? undefined,
    patientPhotoUrl: answer.patientPhotoUrl ?? undefined,
  }
}
