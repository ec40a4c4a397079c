/*
 * Builds the request, success and failure actions for four parts of the care plan: care team,
 * tracking targets, medications and nutrition. One generic helper makes the three creators of a
 * part, and each export line unpacks them.
 */
import {
  type CareTeamAnswer,
  type Medication,
  type NutritionAnswer,
  type TrackingTargetAnswer,
} from '@zelto/wire/carePlan'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** The creators for one part of the care plan. A part that the back end doesn't send is undefined. */
const creatorsFor = <Answer>(part: 'CARE_TEAM' | 'TRACKING' | 'MEDICATIONS' | 'NUTRITION') =>
  [
    creator(ActionType[`GET_USER_${part}_REQUEST`]),
    creator(ActionType[`GET_USER_${part}_SUCCESS`], (data: Answer | null | undefined) => ({ data })),
    creator(ActionType[`GET_USER_${part}_FAILURE`], (error: string) => ({ error })),
  ] as const

/**
 * The names are matched by position, so they must stay in the order request, success, failure.
 * 'CARE_TEAM' gives the type `GET_USER_CARE_TEAM_REQUEST` for the first one.
 */
export const [getUserCareTeamRequest, getUserCareTeamSuccess, getUserCareTeamFailure] =
  creatorsFor<CareTeamAnswer>('CARE_TEAM')
export const [getUserTrackingRequest, getUserTrackingSuccess, getUserTrackingFailure] =
  creatorsFor<TrackingTargetAnswer[]>('TRACKING')
export const [getUserMedicationsRequest, getUserMedicationsSuccess, getUserMedicationsFailure] =
  creatorsFor<Medication[]>('MEDICATIONS')
export const [getUserNutritionRequest, getUserNutritionSuccess, getUserNutritionFailure] =
  creatorsFor<NutritionAnswer>('NUTRITION')
