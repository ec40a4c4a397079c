/** The part of the GraphQL schema about the assistant's search results. */
export const ASSISTANT_SCHEMA = `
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
`
