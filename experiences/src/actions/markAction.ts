import { gql, type GraphQLClient } from '@zelto/utils/graphql'
import { type MarkActionData } from '@zelto/wire/contentActions'
import { getAllActions } from './getAllActions'
import { actionsOf, type SingleAction } from './SingleAction'

const MARK_ACTION = gql`
  mutation markAction(
    $zeltoId: String!
    $entityType: String!
    $entityValue: String!
    $patientActionId: String!
    $userTimezone: String!
    $completedOnUtc: String!
  ) {
    markAction(
      zeltoId: $zeltoId
      entityType: $entityType
      entityValue: $entityValue
      patientActionId: $patientActionId
      userTimezone: $userTimezone
      completedOnUtc: $completedOnUtc
    ) {
      hasNewHabitualAction
      patientActionId
    }
  }
`

export interface MarkActionResult {
  /** Whether the patient got a new healthy habit ("HH") for completing the action. The habits are then loaded again. */
  refreshHH: boolean
  /** The `id` of the completed action. */
  justMarkedId: string
  /** The `backendId` of the next action, if the completed one belongs to a series. */
  nextBackendId?: string
}

const createError = (reason: string, cause?: unknown) =>
  new Error(`Error marking action : ${reason}`, { cause })

/**
 * Completes an assigned action. Resolves to whether the patient got a new healthy habit, and to the id of the next action if the
 * completed one belongs to a series. The back end calls both ids `patientActionId`: that of the completed action in the request,
 * and that of the next one in the response.
 */
export const completePatientAction = async (
  client: GraphQLClient,
  zeltoId: string,
  backendId: string,
  userTimezone: string,
) => {
  const { data, error } = await client.mutate<MarkActionData>({
    mutation: MARK_ACTION,
    variables: {
      zeltoId,
      entityType: 'checkmark',
      entityValue: 'true',
      patientActionId: backendId,
      userTimezone,
      completedOnUtc: new Date().toUTCString(),
    },
    errorPolicy: 'all',
    // With `keepalive`, a browser also sends the request if the page is closed at that moment.
    context: { fetchOptions: { keepalive: true } },
  })
  if (error) throw createError('the request has failed', error)
  return data?.markAction
}

/** Completes an action of the card list. Rejects if the request fails, or if the back end answers with an error. */
export const markAction = async (
  zeltoId: string,
  action: SingleAction | undefined,
  client: GraphQLClient,
  timeZone: string,
): Promise<MarkActionResult> => {
  if (!action) throw createError('no action provided')
  // The back end has completed a questionnaire when it accepted the answers, so nothing is sent.
  if (action.type === 'questionnaire') return { refreshHH: false, justMarkedId: action.id }

  const backendId = action.backendId || (await findBackendId(zeltoId, action, client))
  if (!backendId) throw createError('no action backend id')
  const response = await completePatientAction(client, zeltoId, backendId, timeZone)
  return {
    refreshHH: !!response?.hasNewHabitualAction,
    justMarkedId: action.id,
    nextBackendId: response?.patientActionId ?? undefined,
  }
}

/** A step of a series has no `backendId` before its turn comes. It may have come since the action was loaded. */
const findBackendId = async (zeltoId: string, { id }: SingleAction, client: GraphQLClient) => {
  const actions = (await getAllActions(zeltoId, client)).flatMap(actionsOf)
  return actions.find(action => action.id === id)?.backendId
}
