/*
 * Holds the patient's daily nutrition targets. One field map gives both the parser of the answer
 * and the type of the stored targets, so the two can't drift apart.
 */
import { fieldMap } from '@zelto/utils/fieldMap'
import { type NutritionAnswer } from '@zelto/wire/carePlan'
import { createCarePlanReducer } from '../createCarePlanReducer'
import {
  getUserNutritionFailure,
  getUserNutritionRequest,
  getUserNutritionSuccess,
} from '../creators/carePlan'
import { type RootState } from '../rootReducer'

/**
 * The store's names are on the left, the back end's on the right: `carb_target_grams: 30` is read
 * as `carbTargetGrams: 30`.
 */
const nutritionFields = fieldMap<NutritionAnswer>()({
  carbTargetGrams: 'carb_target_grams',
  proteinTargetOunces: 'protein_target_ounces',
})

export type NutritionTargets = ReturnType<typeof nutritionFields.read>

export const userNutrition = createCarePlanReducer(
  { request: getUserNutritionRequest, success: getUserNutritionSuccess, failure: getUserNutritionFailure },
  nutritionFields.readOrNull,
)

export const getUserNutrition = ({ userNutrition }: RootState) => userNutrition.data
export const getUserNutritionIsFetching = ({ userNutrition }: RootState) => userNutrition.isFetching
export const getUserNutritionError = ({ userNutrition }: RootState) => userNutrition.error
