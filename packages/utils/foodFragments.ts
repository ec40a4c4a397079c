// Parts that several queries share, as plain texts.

export const FOOD_FIELDS = `
  fragment BaseFoodFields on BaseFoodData {
    id
    name
    description
    picture
  }
  fragment NutritionalInformationFields on NutritionalInformation {
    protein { amount unit { abbreviation label } }
    fat { amount unit { abbreviation label } }
    carbohydrate { amount unit { abbreviation label } }
    calories
    servingSize { amount unit { abbreviation label } }
  }
`

/**
 * A fragment definition: a query puts this text beside its operation, not inside a selection, and
 * spreads `...BrandDataFields` where the type is `BrandData`.
 */
export const BRAND_FIELDS = `
  fragment BrandDataFields on BrandData {
    brandId
    brandName
    location
    price
  }
`

/**
 * A document may define `RecipeDataFields` only once, so add this text once, however often the
 * fragment is spread.
 */
export const RECIPE_FIELDS = `
  fragment RecipeDataFields on RecipeData {
    ingredientLines
    totalTime
    servings
    source
    url
    servingDescription
  }
`
