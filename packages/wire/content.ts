// GET /api/v1/content?contentId=… (or sanitySlug, wordpressId, wordpressSlug, foodId, recipeId). By `foodId` it gives a
// `FoodItem`, by `recipeId` a `RecipeItem`, otherwise one of the records below. The server may send the keys in either
// case; here they are as the app reads them, in camel case.

export interface Unit {
  label?: string
  labelPlural?: string
  abbreviation?: string
}

export interface Quantity {
  /** Not there if nobody has stated it. */
  amount?: number
  unit?: Unit | null
}

export interface HeroImage {
  /** Empty if there is no picture. */
  imageUrl?: string
  altText?: string
  caption?: string
}

export interface TextSpan {
  _type: 'span'
  _key?: string
  text: string
  /** Names such as "strong", or the keys of the block's `markDefs`. */
  marks?: string[]
}

export interface MarkDefinition {
  _key: string
  _type: string
  /** Of a link. */
  href?: string
}

export interface TextBlock {
  _type: 'block'
  _key?: string
  /** "normal", "h1" to "h4", or "blockquote". In a callout it may name the colour of the text. */
  style?: string
  listItem?: string
  level?: number
  children: TextSpan[]
  markDefs?: MarkDefinition[]
}

export interface ImageBlock {
  _type: 'image' | 'figure'
  _key?: string
  imageSourceUrl?: string
  asset?: unknown
  image?: { asset?: unknown }
  caption?: string
}

export interface CalloutBlock {
  _type: 'calloutBlock'
  _key?: string
  /** "blue", "purple" or "green". */
  color?: string
  title?: string
  contents?: ContentBlock[]
}

export interface TableBlock {
  _type: 'tableField'
  _key?: string
  table?: { rows: { _key?: string; cells: string[] }[] }
  useRowHeaders?: boolean
  useColumnHeaders?: boolean
}

export interface VideoBlock {
  _type: 'video'
  _key?: string
  url?: string
}

export type ContentBlock = TextBlock | ImageBlock | CalloutBlock | TableBlock | VideoBlock

export interface ArticleContent {
  _id: string
  _type: 'article'
  title: string
  previewText?: string
  heroImage?: HeroImage
  body: ContentBlock[]
}

export interface NutritionFacts {
  servingSize?: Quantity
  servingCount?: number
  calorieCount?: number
  carbohydrates?: Quantity
  protein?: Quantity
  fat?: Quantity
  fiber?: Quantity
  sugarAdded?: Quantity
  sugarAlcohol?: Quantity
}

export interface RecipeIngredient {
  /** Some stand only in the notes: "Pepper to taste". */
  ingredient?: string
  notes?: string
  quantity?: Quantity
}

export interface RecipeContent {
  /** Empty for a recipe of the nutrition-data service. */
  _id: string
  _type: 'recipe'
  /** The id at the nutrition-data service. */
  id?: string
  name: string
  previewText?: string
  heroImage?: HeroImage
  prepTime?: Quantity
  totalTime?: Quantity
  nutritionFacts: NutritionFacts
  nutritionNotes?: string
  ingredients?: RecipeIngredient[]
  /** In place of `ingredients`. */
  ingredientLines?: string[]
  servingDescription?: string
  instructions?: string[]
  /** The recipe at its source. */
  url?: string
  source?: string
}
