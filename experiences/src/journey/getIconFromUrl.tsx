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

/** The small and the large drawing for each stage, by the stage's slug. */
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

/**
 * Returns the picture of a stage. If its URL contains the slug of a stage for which the app has a drawing, it is that
 * drawing, and otherwise the picture at the URL.
 */
export const getIconFromUrl = (url?: string, { isLarge = false } = {}) => {
  const slug = Object.keys(milestoneIllustrations).find(each => url?.includes(each))
  if (slug) {
    const Drawing = milestoneIllustrations[slug]![isLarge ? 1 : 0]
    return <Drawing />
  }
  const size = isLarge ? LARGE_SIZE : SMALL_SIZE
  return <Image source={{ uri: url }} style={{ width: size, height: size }} />
}
