// GraphQL fields that several queries ask for.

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

/** For packaged foods and restaurant meals. */
export const BRANDED_FOOD_FIELDS = `
  ${FOOD_FIELDS}
  brandData { brandId brandName location price }
`

export const RECIPE_FIELDS = `
  ${FOOD_FIELDS}
  recipeData { ingredientLines totalTime servings source url servingDescription }
`

/** For messages between an applicant and the enrollment advisor. */
export const APPLICANT_MESSAGE_FIELDS = `
  messageId
  operator { operatorId firstName photoUrl }
  user { firstName lastName }
  toUser
  content
  zeltoId
  state
  sentOnTime
`

export const BOOKMARK_FIELDS = 'bookmarkId createdOnUtc contentType contentId title description'

/** For a person's insurance, and for the insurer's own record of it. */
export const MEMBERSHIP_FIELDS = `
  id { value }
  subscriberId { value }
  grouping { group { value } plan { value } }
`

/** For an insured person. */
export const PERSON_FIELDS = `
  birthDate { valueUs }
  name { use { value } given { value } family { value } }
`

export const VERSION_FIELDS = 'versionId { value } lastUpdated { valueUs }'
