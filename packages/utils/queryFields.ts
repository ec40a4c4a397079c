// Fields that several queries ask for, as plain texts.

const QUANTITY = 'amount unit { abbreviation label }'

export const FOOD_FIELDS = `
  baseFoodData { id name description picture }
  nutritionalInformation {
    protein { ${QUANTITY} }
    fat { ${QUANTITY} }
    carbohydrate { ${QUANTITY} }
    calories
    servingSize { ${QUANTITY} }
  }
`

/** Of packaged foods and of restaurant meals. */
export const BRANDED_FOOD_FIELDS = `
  ${FOOD_FIELDS}
  brandData { brandId brandName location price }
`

export const RECIPE_FIELDS = `
  ${FOOD_FIELDS}
  recipeData { ingredientLines totalTime servings source url servingDescription }
`

export const BOOKMARK_FIELDS = 'bookmarkId createdOnUtc contentType contentId title description'
