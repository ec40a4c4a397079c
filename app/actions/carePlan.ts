import { messages } from '@zelto/translations/messages'
import { gql } from '@zelto/utils/graphql'
import { hasFields } from '@zelto/utils/values'
import {
  type ApplicantCarePlanData,
  type ApplicantOperator,
  type CarePlanResponse,
} from '@zelto/wire/carePlan'
import { CARE_PLAN_ENDPOINT } from '../api/endpoints'
import { graphqlClient } from '../api/graphqlClient'
import { type AsyncAction } from '../store/actions'
import {
  getUserCareTeamFailure,
  getUserCareTeamRequest,
  getUserCareTeamSuccess,
  getUserMedicationsFailure,
  getUserMedicationsRequest,
  getUserMedicationsSuccess,
  getUserNutritionFailure,
  getUserNutritionRequest,
  getUserNutritionSuccess,
  getUserTrackingFailure,
  getUserTrackingRequest,
  getUserTrackingSuccess,
} from '../store/creators/carePlan'
import { selectAccountType } from '../store/slices/user'
import { load } from './load'
import { errorHandler } from './statusHandlers'

const FETCH_APPLICANT_CARE_PLAN = gql`
  query FetchApplicantCarePlan {
    applicantOperatorInfo {
      firstName
      lastName
      photoUrl
      title
      operatorId
      operatorBio
    }
  }
`

/** Converts an applicant's enrollment advisor to the form in which the back end sends a patient's coach. */
export const transformApplicantOperator = ({
  firstName,
  lastName,
  photoUrl,
  ...operator
}: ApplicantOperator) => ({
  fullname: `${firstName ?? ''} ${lastName ?? ''}`.trim(),
  photo_url: photoUrl,
  title: operator.title,
  operator_id: operator.operatorId,
  operator_bio: operator.operatorBio,
})

/** Loads a patient's care plan. Some parts of the answer may be missing, but an answer without any part counts as a failure. */
export const fetchUserCarePlan = (handleStatus = errorHandler) =>
  load({
    request: (): AsyncAction => dispatch => {
      dispatch(getUserMedicationsRequest())
      dispatch(getUserCareTeamRequest())
      dispatch(getUserTrackingRequest())
      dispatch(getUserNutritionRequest())
    },
    run: api => api.get<CarePlanResponse>(CARE_PLAN_ENDPOINT, hasFields),
    success:
      (plan): AsyncAction =>
      dispatch => {
        dispatch(getUserMedicationsSuccess(plan.user_medications))
        dispatch(getUserCareTeamSuccess(plan.user_care_team))
        dispatch(getUserTrackingSuccess(plan.user_tracking))
        dispatch(getUserNutritionSuccess(plan.user_nutrition))
      },
    failure:
      (error): AsyncAction =>
      dispatch => {
        dispatch(getUserMedicationsFailure(error))
        dispatch(getUserCareTeamFailure(error))
        dispatch(getUserTrackingFailure(error))
        dispatch(getUserNutritionFailure(error))
      },
    defaultText: messages.carePlanNotLoaded,
    handleStatus,
  })

/** Loads the care plan of an applicant, which consists only of their enrollment advisor. */
export const fetchApplicantCarePlan = (handleStatus = errorHandler) =>
  load({
    request: getUserCareTeamRequest,
    run: () => graphqlClient.query<ApplicantCarePlanData>({ query: FETCH_APPLICANT_CARE_PLAN }),
    success: ({ data }) =>
      getUserCareTeamSuccess({
        permanent_coach:
          data?.applicantOperatorInfo && transformApplicantOperator(data.applicantOperatorInfo),
      }),
    failure: getUserCareTeamFailure,
    defaultText: messages.carePlanNotLoaded,
    handleStatus,
  })

/** Loads the care plan of the person who is logged in. Resolves to false if that fails. */
export const fetchCarePlan =
  (handleStatus = errorHandler): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const fetch = selectAccountType(getState()) === 'applicant' ? fetchApplicantCarePlan : fetchUserCarePlan
    return dispatch(fetch(handleStatus))
  }
