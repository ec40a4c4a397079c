// Records of the nutrition-data service, as the website hands them on. Foods come by REST and by GraphQL.

export interface FoodUnit {
  abbreviation?: string | null
  label?: string | null
}

export interface FoodQuantity {
  /** Null or not there if nobody knows it. */
  amount?: number | null
  unit?: FoodUnit | null
}

export interface BaseFoodData {
  id: string | null
  name: string
  description?: string | null
  picture?: string | null
}

/** The nutrients of a food are for 100 grams, those of a recipe for all of it. */
export interface NutritionalInformation {
  protein?: FoodQuantity | null
  fat?: FoodQuantity | null
  carbohydrate?: FoodQuantity | null
  calories?: number | null
  /** In grams. For a food, the label of its unit names the household measure. */
  servingSize?: FoodQuantity | null
}

export interface BrandData {
  brandId?: string | null
  brandName?: string | null
  location?: string | null
  price?: number | null
}

export interface FoodItem {
  baseFoodData: BaseFoodData
  nutritionalInformation?: NutritionalInformation | null
  /** Of packaged foods and of restaurant meals. */
  brandData?: BrandData | null
}

export interface RecipeData {
  ingredientLines?: string[] | null
  /** In minutes. */
  totalTime?: number | null
  servings?: number | null
  source?: string | null
  url?: string | null
  servingDescription?: string | null
}

export interface RecipeItem {
  baseFoodData: BaseFoodData
  nutritionalInformation?: NutritionalInformation | null
  recipeData?: RecipeData | null
}

/** Query FoodContentDetails. At most one of the three is there. */
export interface FoodDetailsData {
  foodItem: FoodItem | null
  packagedFoodItem: FoodItem | null
  restaurantMeal: FoodItem | null
}

/** Query RecipeContentDetails */
export interface RecipeDetailsData {
  recipeItem: RecipeItem | null
}
