import { slice } from '../slice'

export interface NutritionTargets {
  carbTargetGrams: number
  proteinTargetOunces: number
}

export interface UserNutritionSliceState {
  isFetching: boolean
  error: string | null
  data: NutritionTargets | null
}

const initial: UserNutritionSliceState = { isFetching: false, error: null, data: null }

export const userNutrition = slice(initial)
