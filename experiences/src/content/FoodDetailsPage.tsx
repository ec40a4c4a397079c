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
  /** Each of these two is shown at once, if it is given. */
  foodItem?: FoodItem
  packagedFoodItem?: FoodItem
  foodItemId?: string
  /** Takes the place of the record's name. Encoded, as it stands in an address. */
  foodItemName?: string
  isMobile?: boolean
}

/** A food of the nutrition-data service. */
export const FoodDetailsExperience = ({
  gqlClient,
  foodItem,
  packagedFoodItem,
  foodItemId = '',
  foodItemName,
  isMobile = false,
}: Props) => {
  const given = foodItem ?? packagedFoodItem
  const loaded = useContentLoad(
    async () =>
      given ?? withName(await getFoodDetails(gqlClient, foodItemName, foodItemId), decodedName(foodItemName)),
    given ?? foodItemId,
  )
  return (
    <LoadedContent loaded={loaded}>
      {item => <FoodDetails data={item} isMobile={isMobile} contentId={foodItemId} />}
    </LoadedContent>
  )
}

export const FoodDetailsPage = withZelto(FoodDetailsExperience)
