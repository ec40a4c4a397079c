import type { AssistantSearchData } from '@zelto/wire/assistant'
import { gql, type GraphQLClient } from './graphql'
import { queryGraphQL } from './graphqlRequests'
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

/**
 * Searches foods, recipes, articles, community posts and the patient's own chat. A search that is repeated isn't sent again: its
 * result comes from the cache, without the posts and messages that were written since.
 */
export const searchZeltoAssistant = async (client: GraphQLClient, query: string, zeltoId: string) => {
  const failureText = 'error retrieving Zelto Assistant content'
  const data = await queryGraphQL<AssistantSearchData>(client, {
    query: SEARCH,
    variables: { query, zeltoId },
    failureText,
    mayBeCached: true,
  })
  const results = data?.assistantSearchResults
  if (!results) throw new Error(failureText)
  return {
    resultId: results.resultId ?? undefined,
    content: results.searchResultContentItems ?? [],
    /** The kinds of content that get a tab above the results, in this order. */
    tabs: results.contentTypesToDisplay ?? undefined,
    patientPhotoUrl: results.patientPhotoUrl ?? undefined,
  }
}
