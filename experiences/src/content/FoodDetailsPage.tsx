import { FoodDetails } from '@zelto/components/content/food/FoodDetails'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { getFoodDetails } from '@zelto/utils/foodDetails'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type FoodItem } from '@zelto/wire/foods'
import { decodedName } from './decodedName'
import { withName } from './loadContent'
import { LoadedContent, useContentLoad } from './LoadedContent'

interface Props {
  gqlClient: GraphQLClient
  /** A food that is already loaded. It is shown without a request. */
  foodItem?: FoodItem
  /** The same for a packaged food. */
  packagedFoodItem?: FoodItem
  /** The id of the food to load, if none is given above. */
  foodItemId?: string
  /** Replaces the name of the loaded food. URL-encoded, since it comes from an address. */
  foodItemName?: string
  isMobile?: boolean
}

/** The details of a food of the nutrition-data service. */
export const FoodDetailsExperience = ({
  gqlClient,
  foodItem,
  packagedFoodItem,
  foodItemId = '',
  foodItemName,
  isMobile = false,
}: Props) => {
  const loadedItem = foodItem ?? packagedFoodItem
  const loaded = useContentLoad(
    async () =>
      loadedItem ??
      withName(await getFoodDetails(gqlClient, foodItemName, foodItemId), decodedName(foodItemName)),
    loadedItem ?? foodItemId,
  )
  return (
    <LoadedContent loaded={loaded}>
      {item => <FoodDetails data={item} isMobile={isMobile} contentId={foodItemId} />}
    </LoadedContent>
  )
}

/** The same, with the GraphQL client from the surrounding context. */
export const FoodDetailsPage = withZelto(FoodDetailsExperience)
