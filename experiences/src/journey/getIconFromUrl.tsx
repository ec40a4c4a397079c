import {
  BlocksIcon,
  BlocksIconLarge,
  BrainWorkoutIcon,
  BrainWorkoutIconLarge,
  EquipmentIcon,
  EquipmentIconLarge,
  FoodChecklistIcon,
  FoodChecklistIconLarge,
  GlowingPlantIcon,
  GlowingPlantIconLarge,
  MeterCalibrateIcon,
  MeterCalibrateIconLarge,
  TravelFoodIcon,
  TravelFoodIconLarge,
} from '@zelto/icons/journeyIcons'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { Image } from 'react-native'

/** The small and the large drawing of a stage, by its slug. The first slug that an address contains counts. */
const milestoneIllustrations: Record<string, [LegacyIcon, LegacyIcon]> = {
  getSetUp: [EquipmentIcon, EquipmentIconLarge],
  prepareForDietaryChanges: [BlocksIcon, BlocksIconLarge],
  adaptToTheTreatment: [FoodChecklistIcon, FoodChecklistIconLarge],
  establishYourZeltoLifestyle: [TravelFoodIcon, TravelFoodIconLarge],
  strengthenRoviviyHabits: [BrainWorkoutIcon, BrainWorkoutIconLarge],
  recalibrateYourCarePlan: [MeterCalibrateIcon, MeterCalibrateIconLarge],
  thriveOnYourZeltoLifestyle: [GlowingPlantIcon, GlowingPlantIconLarge],
}

const SMALL_SIZE = 47
const LARGE_SIZE = 80

/** The app's own drawing for the address of a stage's picture, or else that picture. */
export const getIconFromUrl = (url?: string, large = false) => {
  const slug = Object.keys(milestoneIllustrations).find(each => url?.includes(each))
  if (slug) {
    const Drawing = milestoneIllustrations[slug]![large ? 1 : 0]
    return <Drawing />
  }
  const size = large ? LARGE_SIZE : SMALL_SIZE
  return <Image source={{ uri: url }} style={{ width: size, height: size }} />
}
