import { fieldMap } from '@zelto/utils/fieldMap'
import { type TrackingTargetAnswer } from '@zelto/wire/carePlan'
import { createCarePlanReducer } from '../createCarePlanReducer'
import { getUserTrackingFailure, getUserTrackingRequest, getUserTrackingSuccess } from '../creators/carePlan'
import { type RootState } from '../rootReducer'
import { selectCurrentPlanDefinitionName } from './user'

const targetFields = fieldMap<TrackingTargetAnswer>()({
  type: 'type',
  formattedFrequency: 'formatted_frequency',
})

/** A kind of reading, and how often the patient should take it. */
export type TrackingTarget = ReturnType<typeof targetFields.read>

export const userTracking = createCarePlanReducer(
  { request: getUserTrackingRequest, success: getUserTrackingSuccess, failure: getUserTrackingFailure },
  targets => (targets ?? []).map(targetFields.read),
)

export const getUserTracking = ({ userTracking }: RootState) => userTracking.data
export const getUserTrackingIsFetching = ({ userTracking }: RootState) => userTracking.isFetching
export const getUserTrackingError = ({ userTracking }: RootState) => userTracking.error

/** Whether the parts of the care plan are loaded, and belong to the plan that the person has now. They are loaded together. */
export const selectIsCarePlanLoaded = (state: RootState) =>
  state.userTracking.isLoaded && state.user.loadedPlan === selectCurrentPlanDefinitionName(state)
