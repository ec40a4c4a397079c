import { Recipe } from '@zelto/components/content/recipe/Recipe'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { getRecipeDetails } from '@zelto/utils/foodDetails'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type RecipeItem } from '@zelto/wire/foods'
import { convertEdamamItemToContent } from './convertEdamamItemToContent'
import { decodedName } from './decodedName'
import { withName } from './loadContent'
import { LoadedContent, useContentLoad } from './LoadedContent'

interface Props {
  gqlClient: GraphQLClient
  /** Shown at once, if it is given. */
  recipeItem?: RecipeItem
  recipeItemId?: string
  /** Takes the place of the record's name. Encoded, as it stands in an address. */
  recipeItemName?: string
  isMobile?: boolean
}

/** A recipe of the nutrition-data service. */
export const RecipeDetailsExperience = ({
  gqlClient,
  recipeItem,
  recipeItemId = '',
  recipeItemName,
  isMobile = false,
}: Props) => {
  const loaded = useContentLoad(
    async () =>
      recipeItem ?? withName(await getRecipeDetails(gqlClient, recipeItemId), decodedName(recipeItemName)),
    recipeItem ?? recipeItemId,
  )
  return (
    <LoadedContent loaded={loaded}>
      {item => <Recipe data={convertEdamamItemToContent(item)} isMobile={isMobile} />}
    </LoadedContent>
  )
}

export const RecipeDetailsPage = withZelto(RecipeDetailsExperience)
