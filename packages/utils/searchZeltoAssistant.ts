import type { AssistantSearchData } from '@zelto/wire/assistant'
import { askGraphQL } from './askGraphQL'
import { BRAND_FIELDS, FOOD_FIELDS, RECIPE_FIELDS } from './foodFragments'
import { gql, type GraphQLClient } from './graphql'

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
          foodItem {
            baseFoodData {
              ...BaseFoodFields
            }
            nutritionalInformation {
              ...NutritionalInformationFields
            }
          }
          packagedFoodItem {
            baseFoodData {
              ...BaseFoodFields
            }
            nutritionalInformation {
              ...NutritionalInformationFields
            }
            brandData {
              ...BrandDataFields
            }
          }
          restaurantMeal {
            baseFoodData {
              ...BaseFoodFields
            }
            nutritionalInformation {
              ...NutritionalInformationFields
            }
            brandData {
              ...BrandDataFields
            }
          }
        }
        recipeContentItem {
          baseFoodData {
            ...BaseFoodFields
          }
          nutritionalInformation {
            ...NutritionalInformationFields
          }
          recipeData {
            ...RecipeDataFields
          }
        }
        articleContentItem {
          ...ArticleContentFields
        }
        communityPost {
          ...CommunityPostFields
        }
        chatMessage {
          ...ChatMessageFields
        }
      }
    }
  }
  fragment ArticleContentFields on ArticleContentItem {
    title
    id
    slug
    previewText
    totalReadingTime {
      amount
      unit {
        label
        labelPlural
        abbreviation
      }
    }
    imageUrl
  }
  fragment CommunityPostFields on CommunityPost {
    content
    likesCount
    commentsCount
    id
    author
    createdDateUtc
    type
    commentPostId
  }
  fragment ChatMessageFields on AssistantChatMessage {
    id
    zeltoId
    content
    sentOnDateUtc
    isToUser
    coach {
      id
      fullName
      photoUrl
    }
  }
  ${FOOD_FIELDS}
  ${BRAND_FIELDS}
  ${RECIPE_FIELDS}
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
