/** The part of the GraphQL schema about foods and recipes. */
export const CONTENT_SCHEMA = `
  extend type Query {
    foodItem(foodItemName: String, foodItemId: String!): FoodItem
    packagedFoodItem(foodItemName: String, foodItemId: String!): BrandedFood
    restaurantMeal(foodItemName: String, foodItemId: String!): BrandedFood
    recipeItem(recipeItemId: String!): RecipeItem
  }

  type FoodItem {
    baseFoodData: BaseFoodData
    nutritionalInformation: NutritionalInformation
  }
  type BrandedFood {
    baseFoodData: BaseFoodData
    nutritionalInformation: NutritionalInformation
    brandData: BrandData
  }
  type RecipeItem {
    baseFoodData: BaseFoodData
    nutritionalInformation: NutritionalInformation
    recipeData: RecipeData
  }
  type BaseFoodData {
    id: String
    name: String
    description: String
    picture: String
  }
  type NutritionalInformation {
    protein: FoodQuantity
    fat: FoodQuantity
    carbohydrate: FoodQuantity
    calories: Float
    servingSize: FoodQuantity
  }
  type FoodQuantity {
    amount: Float
    unit: FoodUnit
  }
  type FoodUnit {
    abbreviation: String
    label: String
  }
  type BrandData {
    brandId: String
    brandName: String
    location: String
    price: Float
  }
  type RecipeData {
    ingredientLines: [String!]
    totalTime: Float
    servings: Float
    source: String
    url: String
    servingDescription: String
  }
`
