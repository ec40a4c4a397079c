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
  /** A recipe that is already loaded. It is shown without a request. */
  recipeItem?: RecipeItem
  /** The id of the recipe to load, if none is given above. */
  recipeItemId?: string
  /** Replaces the name of the loaded recipe. URL-encoded, since it comes from an address. */
  recipeItemName?: string
  isMobile?: boolean
}

/** The details of a recipe of the nutrition-data service. */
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

/** The same, with the GraphQL client from the surrounding context. */
export const RecipeDetailsPage = withZelto(RecipeDetailsExperience)
